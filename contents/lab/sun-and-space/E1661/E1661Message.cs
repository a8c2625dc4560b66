using Tovana.Contents.EXP.Message;
using Tovana.Contents.Exp.E1661.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using static Tovana.Contents.EXP.Message.EXPMessageSlot.Anchor;

namespace Tovana.Contents.Exp.E1661;

/// <summary>An astronaut writes that something comes flying. The child writes back, whatever it likes; then there is a bump, and he calls.</summary>
public sealed class E1661Message : FennikExpStage, IShowsOnCard
{
    public EXPMessageManager messages = null!;
    public ReplyCards replies = null!;
    public IncomingCall call = null!;

    /// <summary>Leo, as long as he writes.</summary>
    public Node writer = null!;

    /// <summary>What the child can write, and what comes back.</summary>
    public IReadOnlyList<(Picture Shows, string Says, string Reply, Picture Face)> answers =
    [
        (Pictures.Get("rocket"), E1661_SoundKey.Coming, E1661_SoundKey.Knew, Pictures.Get("hugging face")),
        (Pictures.Get("fearful face"), E1661_SoundKey.Afraid, E1661_SoundKey.AlsoAfraid, Pictures.Get("worried face")),
        (Pictures.Get("red question mark"), E1661_SoundKey.WhatIsIt, E1661_SoundKey.WillCall, Pictures.Get("telephone receiver")),
    ];

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows what it is like up there.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1661_SoundKey.BGM007);
        (messages.recieveKey, messages.sendKey) = (E1661_SoundKey.e0261_01_recieve_02, E1661_SoundKey.e0261_02_send_02);
        messages.Show();
        await messages.OnAddItem(Left, E1661_SoundKey.Chat1, Visit, Pictures.Get("waving hand"), Pictures.Get("satellite"));
        await messages.OnAddItem(Left, E1661_SoundKey.Chat2, Visit, Pictures.Get("comet"), Pictures.Get("red exclamation mark"));
        var (shows, says, reply, face) = answers[await replies.Choose(E1661_SoundKey.WriteBack, Visit)];
        await messages.OnAddItem(Right, says, Visit, shows);
        await messages.OnAddItem(Left, reply, Visit, face);
        await PlayVideo_1(StationStory.IsHit);
        await ChangeScene(() =>
        {
            (messages.Node.IsSwitchedOn, writer.IsSwitchedOn) = (false, false);
            expShare.EndVideo(0);
        });
        await call.Take(E1661_SoundKey.Bimo12, Visit);
        await PlayVideo_1(StationStory.Calls, events:
        [
            new(StationStory.SeeYourself, () => expShare.ActiveCam(true)),
            new(StationStory.Seen, () => expShare.ActiveCam(false)),
        ]);
        expShare.ActiveCam(false);
        CompleteStage();
    }
}
