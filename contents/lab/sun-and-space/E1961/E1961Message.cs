using Tovana.Contents.EXP.Message;
using Tovana.Contents.Exp.E1961.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using static Tovana.Contents.EXP.Message.EXPMessageSlot.Anchor;

namespace Tovana.Contents.Exp.E1961;

/// <summary>An astronaut writes that he wants to build a house on the moon. The child writes back, whatever it likes, and gets a magnifier.</summary>
public sealed class E1961Message : FennikExpStage, IShowsOnCard
{
    public EXPMessageManager messages = null!;
    public ReplyCards replies = null!;
    public FilmButton readyButton = null!;

    /// <summary>What the child can write, and what comes back.</summary>
    public IReadOnlyList<(Picture Shows, string Says, string Reply, Picture Answer)> answers =
    [
        (Pictures.Get("eyes"), E1961_SoundKey.WillLook, E1961_SoundKey.Magnifier, Pictures.Get("magnifying glass")),
        (Pictures.Get("raised hand"), E1961_SoundKey.ComeAlong, E1961_SoundKey.OfCourse, Pictures.Get("thumbs up")),
        (Pictures.Get("backpack"), E1961_SoundKey.WhatToTake, E1961_SoundKey.Magnifier, Pictures.Get("magnifying glass")),
    ];

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card waits for the moon.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1961_SoundKey.BGM004);
        (messages.recieveKey, messages.sendKey) = (E1961_SoundKey.e0261_01_recieve_02, E1961_SoundKey.e0261_02_send_02);
        messages.Show();
        await messages.OnAddItem(Left, E1961_SoundKey.Chat1, Visit, Pictures.Get("house"), Pictures.Get("full moon"));
        await messages.OnAddItem(Left, E1961_SoundKey.Chat2, Visit, Pictures.Get("full moon"), Pictures.Get("red question mark"));
        var (shows, says, reply, answer) = answers[await replies.Choose(E1961_SoundKey.WriteBack, Visit)];
        await messages.OnAddItem(Right, says, Visit, shows);
        await messages.OnAddItem(Left, reply, Visit, answer);
        await Say(E1961_SoundKey.TapHere);
        await readyButton.Press(Visit);
        await messages.OnAddItem(Right, E1961_SoundKey.Ready, Visit, Pictures.Get("rocket"));
        CompleteStage();
    }
}
