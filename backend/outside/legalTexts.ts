/** Written for this demo. Before Orvelle is offered to the public, a lawyer writes the real ones. */

export const storePage = `
Rate Orvelle

This page stands in for the app’s own in the store, where you would leave your stars and a few words.

Thank you for wanting to. It is how others find us.
`;

export const crowdfunding = `
Own a piece of Orvelle

Do you like where we’re going? One day you may come along as a shareholder. There is nothing to buy yet: this is a demo,
and nobody takes your money here.

# What it will be like

You’ll see what a share costs, what we plan to do with the money, and what could go wrong. Then you decide, without a
countdown and without anybody calling you.

# Before you invest anywhere

Please don’t invest unless you’re prepared to lose all the money you invest. This is a high risk investment.
`;

export const termsOfUse = `
Terms of Use

Welcome to Orvelle. These terms say what you can expect from us and what we ask of you. This is a demo: nothing in it
costs money, and nothing you see in its shops can be bought.

# What Orvelle does

Orvelle looks at a selfie and at your answers, and suggests colors, cuts, and outfits that may suit you. You can keep
your own clothes in it, combine them, and ask the AI stylist for ideas.

# Advice, not rules

Our suggestions are worked out by a machine and can be wrong. Wear what you like. Orvelle gives no medical advice, and a
color type or a body shape says nothing about your worth or your health.

# Your account

You can use Orvelle without signing up. If you sign up, keep your password to yourself and tell us when you think that
somebody else knows it. You must be at least 18 years old.

# Your pictures

Your photos stay yours. You allow us to store and analyze them for one purpose: to show you your results. Please upload
only photos of yourself and your own things, or those that you may use.

# Shops

Orvelle shows clothes from other shops. Price, size, and delivery are up to them. When you leave for a shop's page, that
shop's terms apply.

# Fair use

Please don't try to break into Orvelle, overload it, or copy its content in bulk. If somebody does, we may close their
account.

# When you want to leave

You can delete your account at any time in the app's settings. Your data goes with it.

# Changes

When these terms change in a way that matters to you, the app tells you before the change counts.
`;

export const privacyPolicy = `
Privacy Policy

This page says what Orvelle knows about you, what for, and how you get rid of it. In this demo, everything stays on the
computer on which it runs.

# What we keep

Your answers, such as your body type and the occasions you dress for. Your selfie and the colors found in it. Photos of
your clothes. The outfits and items that you like. Your messages to the AI stylist. Your e-mail address, if you sign up.

# What we use it for

To work out your style formula, to make outfits, and to pick clothes that suit you. Your selfie is analyzed for its
colors and for the shape of your face, never to recognize you anywhere else.

# What happens in the app

We count which screens and buttons are used, so that we can make them better, and we get a report when the app breaks.
Neither contains your photos, your messages, or your password.

# Who else sees it

Nobody buys or rents your data from us. Services that work for us, such as storage and mail, may use it for that work
only. A shop learns that you came from Orvelle when you open its page, and nothing more.

# How long we keep it

As long as you have your account. If you delete it in the app's settings, your profile, photos, and messages are deleted
at once.

# Your choices

You can change your answers, remove any photo, and turn off notifications at any time. The app works without access to
your location; you then see no weather with your outfits.

# Questions

Write to us with "Send us Feedback" in the app's settings. A person answers.
`;
