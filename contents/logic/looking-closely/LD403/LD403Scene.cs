namespace Tovana.Contents.Logic.LD403;

/// <summary>Five friends want to play, each somewhere else. One of the wrong toys always has the colour of the one in the bubble.</summary>
public sealed class LD403Scene : Lecture
{
    private const float ToyHeight = 240;

    /// <summary>The mast of a boat is white, and so is the bubble.</summary>
    private static readonly Color s_edge = Colors.Ink.WithAlpha(0.18f);

    /// <summary>How large each toy is in the friend's arms.</summary>
    private static readonly float[] s_goalSizes = [0.6f, 0.7f, 0.75f, 0.6f, 0.7f];

    /// <summary>The first toy is the right one, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, SkeletonData Friend, Color Wish, Toy[] Toys, string Hello, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.ToyRoom, Guests.Get("girl"), Colors.Blue,
            [new("teddy bear", Colors.Pink), new("automobile", Colors.Blue), new("yo-yo", Colors.Green)],
            LD403_SoundKey.hello_0, LD403_SoundKey.look_0, [LD403_SoundKey.car_0, LD403_SoundKey.yoyo_0], LD403_SoundKey.smile_0),
        (Backdrops.Playground, Cast.Vezez, Colors.Red,
            [new("sailboat", Colors.Green), new("locomotive", Colors.Red), new("helicopter", Colors.Blue)],
            LD403_SoundKey.hello_1, LD403_SoundKey.look_1, [LD403_SoundKey.train_1, LD403_SoundKey.helicopter_1], LD403_SoundKey.smile_1),
        (Backdrops.Beach, Cast.Vezo, Colors.Red,
            [new("spouting whale", Colors.Purple), new("fish", Colors.Red), new("turtle", Colors.Green)],
            LD403_SoundKey.hello_2, LD403_SoundKey.look_2, [LD403_SoundKey.fish_2, LD403_SoundKey.turtle_2], LD403_SoundKey.smile_2),
        (Backdrops.Park.In(Season.Autumn), Cast.Bimo, Colors.Green,
            [new("automobile", Colors.Orange), new("tractor", Colors.Green), new("delivery truck", Colors.Blue)],
            LD403_SoundKey.hello_3, LD403_SoundKey.look_3, [LD403_SoundKey.tractor_3, LD403_SoundKey.truck_3], LD403_SoundKey.smile_3),
        (Backdrops.Bedroom.At(Daytime.Night), Cast.Dozo, Colors.Purple,
            [new("sauropod", Colors.Yellow), new("t-rex", Colors.Purple), new("crocodile", Colors.Blue), new("lizard", Colors.Red)],
            LD403_SoundKey.hello_4, LD403_SoundKey.look_4, [LD403_SoundKey.trex_4, LD403_SoundKey.crocodile_4, LD403_SoundKey.lizard_4], LD403_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFE8B8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LD403_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom;
                Picture[] toys = [.. round.Toys.Select(static toy => toy.Draw())];
                stage.Ask(round.Friend, new(-560, ground - 20), (round.Toys[0] with { Color = round.Wish }).Draw().Sticker(s_edge, 4), new(-380, 300), ToyHeight);
                stage.LayOut(toys, round.WhyNot, new(160, ground - 60), 900f / toys.Length, ToyHeight);
                (stage.hi, stage.look, stage.smile) = (round.Hello, round.Look, round.Smile);
                (stage.sparkles, stage.goalScale) = (true, s_goalSizes[i]);
                stage.sighs = [LD403_SoundKey.heroDefault[i]];
            });
    }
}
