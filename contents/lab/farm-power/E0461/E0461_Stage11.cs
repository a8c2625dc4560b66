namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>Hens, horses and sheep go home, each into the pen of its kind. One of each goes ahead; the child brings the others.</summary>
public sealed class E0461_Stage11 : SortStage<ShareData>
{
    private const float OutOfSight = 1500;

    protected override SortSounds Sounds { get; } = new(
        E0461_SoundKey.Choice, E0461_SoundKey.c0262_01_waterpop, E0461_SoundKey.d0262_04_smalldown, E0461_SoundKey.c0263_11_blockfail, E0461_SoundKey.mn509_01_clear);

    /// <summary>They come from both sides, each time in another order.</summary>
    protected override Task Offer()
    {
        choices.ChangePlaces();
        return Task.WhenAll(choices.Select(Come));
    }

    private Task Come(Node animal)
    {
        var place = animal.Position;
        animal.Position = place with { X = place.X < 0 ? -OutOfSight : OutOfSight };
        animal.IsSwitchedOn = true;
        return animal.Get<FarmAnimal>()!.Figure.Go(place, Gait.Run, Visit);
    }
}
