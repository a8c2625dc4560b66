namespace Tovana.Contents.Exp.E1961;

/// <summary>An astronaut writes that she wants to build a house on the moon. The child writes back, whatever it likes, and gets a magnifier.</summary>
public sealed class E1961Message : MessageStage
{
    /// <summary>From the end of a message to what comes after it.</summary>
    public const float BreathSeconds = 1.5f;

    public ReplyCards replies = null!;
    public FilmButton readyButton = null!;

    /// <summary>What the child can write, and what comes back.</summary>
    public IReadOnlyList<WrittenAnswer> answers =
    [
        new(Pictures.Get("eyes"), E1961_SoundKey.WillLook, E1961_SoundKey.Magnifier, Pictures.Get("magnifying glass")),
        new(Pictures.Get("raised hand"), E1961_SoundKey.ComeAlong, E1961_SoundKey.OfCourse, Pictures.Get("thumbs up")),
        new(Pictures.Get("backpack"), E1961_SoundKey.WhatToTake, E1961_SoundKey.Magnifier, Pictures.Get("magnifying glass")),
    ];

    protected override async Task Run()
    {
        messageManager.Show();
        await Receive(E1961_SoundKey.Chat1, Pictures.Get("house"), Pictures.Get("full moon"));
        await Receive(E1961_SoundKey.Chat2, Pictures.Get("full moon"), Pictures.Get("red question mark"));
        await Pause(BreathSeconds);
        await WriteBack(replies, E1961_SoundKey.WriteBack, answers);
        ShowThatChildWrites();
        await Pause(BreathSeconds);
        var ready = readyButton.Press(E1961_SoundKey.TapHere, Visit);
        ShowStep();
        await ready;
        await Send(E1961_SoundKey.Ready, Pictures.Get("rocket"));
        CompleteStage();
    }
}
