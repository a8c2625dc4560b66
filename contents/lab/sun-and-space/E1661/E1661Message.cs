namespace Tovana.Contents.Exp.E1661;

/// <summary>An astronaut writes that something comes flying. The child writes back, whatever it likes; then there is a bump, and she calls.</summary>
public sealed class E1661Message : MessageStage
{
    public ReplyCards replies = null!;
    public IncomingCall call = null!;

    /// <summary>Lina, as long as she writes.</summary>
    public Node writer = null!;

    /// <summary>What the child can write, and what comes back.</summary>
    public IReadOnlyList<WrittenAnswer> answers =
    [
        new(Pictures.Get("rocket"), E1661_SoundKey.Coming, E1661_SoundKey.Knew, Pictures.Get("hugging face")),
        new(Pictures.Get("fearful face"), E1661_SoundKey.Afraid, E1661_SoundKey.AlsoAfraid, Pictures.Get("worried face")),
        new(Pictures.Get("red question mark"), E1661_SoundKey.WhatIsIt, E1661_SoundKey.WillCall, Pictures.Get("telephone receiver")),
    ];

    protected override async Task Run()
    {
        messageManager.Show();
        await Receive(E1661_SoundKey.Chat1, Pictures.Get("waving hand"), Pictures.Get("satellite"));
        await Receive(E1661_SoundKey.Chat2, Pictures.Get("comet"), Pictures.Get("red exclamation mark"));
        await WriteBack(replies, E1661_SoundKey.WriteBack, answers);
        await ChangeScene(StationStory.IsHit);
        expShare.SetNextStageProgress();
        await PlayVideo_1(StationStory.IsHit);
        await ChangeScene(() =>
        {
            (messageManager.Node.IsSwitchedOn, writer.IsSwitchedOn) = (false, false);
            expShare.EndVideo(0);
        });
        await call.Take(E1661_SoundKey.Bimo12, Visit);
        await PlayCall(StationStory.Calls);
        CompleteStage();
    }
}
