namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>Somebody has a number: the child finds its tens and its ones.</summary>
public sealed class MN644_SecondStage : MN644_TensAndOnesStage
{
    private const float Away = 2200, DriveSeconds = 2;

    public SkeletonRenderer character = null!;

    /// <summary>Whoever has the number, together with it.</summary>
    public Node bearer = null!;

    public string taskKey = "";
    public bool drivesAway;

    protected override string Question => pads.IsHalfDone ? MN644_SoundKey.oneMissing : pads.IsKeypad ? MN644_SoundKey.hasManyKeys : MN644_SoundKey.howMany;

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        pads.OnWrong += OnWrong;
        pads.OnHalfRight += static _ => SoundLoader.PlayFromKey(MN644_SoundKey.lookAgain);
        bearer.Pulse(1.2f, 0.5f, 2);
        await Say(taskKey);
        await Pause(SpokenNumber.Say(number));
        BeginTask(MN644_SoundKey.howMany, [.. tensGroup, .. onesGroup]);
        await pads.Ask(number);
        // A car takes its number along.
        if (drivesAway)
            Jump(bearer);
        else
            character.State.Set(0, "clear", loop: true);
        await TellNumber();
        await Task.WhenAll(drivesAway ? DriveAway() : Task.CompletedTask, RingOut(MN644_SoundKey.mn401_02_stageclear));
        CompleteStage();
    }

    private Task DriveAway()
    {
        SoundLoader.PlaySfxFromKey(MN644_SoundKey.mn440_07_carstart);
        character.State.Set(0, "move", loop: true);
        return bearer.MoveLocalXTo(Away, DriveSeconds).Ease(Ease.InQuad).Finished(Visit);
    }

    /// <summary>Nothing lies there that could be counted once more.</summary>
    private void OnWrong(bool isSwapped)
    {
        character.State.PlayOnce("wrong");
        SoundLoader.PlayFromKeyIfNonePlaying(isSwapped ? MN644_SoundKey.order : MN644_SoundKey.lookAgain);
    }
}
