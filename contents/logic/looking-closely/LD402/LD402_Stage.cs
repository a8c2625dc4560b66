namespace Tovana.Contents.Logic.LD402;

/// <summary>A friend would like one of the cakes, and they are all of one kind. The child finds the very same.</summary>
public sealed class LD402_Stage : RequestStage
{
    private const float Steps = 200, StopSeconds = 0.2f, WishAfter = 0.5f;

    protected override RequestSounds Sounds { get; } =
        new(LD402_SoundKey.balloon, LD402_SoundKey.example, LD402_SoundKey.bad, LD402_SoundKey.basket, "", LD402_SoundKey.chew);

    protected override bool IsWishSent => true;

    /// <summary>It looks about, is surprised, and giggles.</summary>
    protected override string[] Pondering { get; } = ["curious", "surprise", "smile"];

    protected override float AskAfter => 2;

    /// <summary>Until the cake has come.</summary>
    protected override float WishStays => 0.7f;

    /// <summary>The cakes come while it still speaks of them.</summary>
    protected override Task Come()
    {
        base.Come().Forget();
        return Pause(WishAfter);
    }

    /// <summary>The other cakes are there until it has what it wanted.</summary>
    protected override async Task Bring(Node choice)
    {
        var brought = base.Bring(choice);
        await Pause(WishStays);
        HideOthers(choice);
        await brought;
    }

    /// <summary>There is more where that came from: some steps, and, after a look at the cakes, some more.</summary>
    protected override async Task Leave()
    {
        await Walk(hero.Node.Position.X + Steps, LD402_SoundKey.walk);
        await Pause(StopSeconds);
        await Walk(hero.Node.Position.X + Steps, LD402_SoundKey.walk);
    }
}
