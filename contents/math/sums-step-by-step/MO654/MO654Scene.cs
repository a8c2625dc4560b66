namespace Tovana.Contents.Math.MO654;

/// <summary>Hungry animals eat some of their food, little by little: first so many that ten are left.</summary>
public sealed class MO654Scene : StepsScene
{
    protected override IReadOnlyList<StepRound> Rounds => field ??=
    [
        new(13, 5, [7, 8, 9], Pictures.Get("cheese"), Guests.Get("mouse"), Backdrops.Kitchen, MO654_SoundKey.kr_mo654_na3_01),
        new(12, 5, [7, 6, 8], Pictures.Get("banana"), Guests.Get("monkey"), Backdrops.Orchard, MO654_SoundKey.kr_mo654_na3_09),
        new(15, 8, [6, 7, 8], Pictures.Get("carrot"), Guests.Get("rabbit"), Backdrops.Garden.In(Season.Spring), MO654_SoundKey.kr_mo654_na3_16),
        new(14, 6, [9, 7, 8], Pictures.Get("peanuts"), Guests.Get("hamster"), Backdrops.ToyRoom, MO654_SoundKey.kr_mo654_na3_22),
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF7A8BE));
        foreach (var round in Rounds)
            scene.Stage<StepStage>(stage => stage.Lay(round, Colors.Orange));
    }
}
