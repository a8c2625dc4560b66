namespace Tovana.Contents.Logic.LD405;

/// <summary>Five friends who lack something to wear; only its shadow is there.</summary>
public sealed class LD405Scene : Lecture
{
    private const float Size = 1.5f, Apart = 225;

    /// <summary>Where something is worn: the bone, the thing's middle on it, and its height.</summary>
    private static readonly (string Bone, Vector2 At, float Height) s_eyes = ("head", new(0, 84), 132), s_hat = ("head", new(0, 206), 104),
        s_cap = ("head", new(0, 190), 112), s_crown = ("head", new(0, 194), 92), s_belly = ("body", new(0, 52), 108);

    private static readonly (Backdrop Where, SkeletonData Hero, string Dance, (string Bone, Vector2 At, float Height) Fit, string Hi, string Question, string Praise, string Smile, (string Thing, string? Reason)[] Things)[] s_rounds =
    [
        (Backdrops.Beach, Cast.Dodu, "dance", s_eyes, LD405_SoundKey.hello_0, LD405_SoundKey.narration1, LD405_SoundKey.right_0, LD405_SoundKey.dance_0,
            [("sunglasses", null), ("womans hat", LD405_SoundKey.hat_0), ("thong sandal", LD405_SoundKey.sandal_0)]),
        (Backdrops.AmusementPark.At(Daytime.Evening), Cast.Vezez, "jump", s_hat, LD405_SoundKey.hello_1, LD405_SoundKey.narration2, LD405_SoundKey.right_1, LD405_SoundKey.dance_1,
            [("crown", LD405_SoundKey.crown_1), ("top hat", null), ("billed cap", LD405_SoundKey.cap_1)]),
        (Backdrops.Classroom, Cast.Rudov, "dance", s_cap, LD405_SoundKey.hello_2, LD405_SoundKey.ask_2, LD405_SoundKey.right_2, LD405_SoundKey.dance_2,
            [("top hat", LD405_SoundKey.top_2), ("graduation cap", null), ("womans hat", LD405_SoundKey.lady_2)]),
        (Backdrops.Castle, Cast.Vovev, "dance", s_crown, LD405_SoundKey.hello_3, LD405_SoundKey.ask_3, LD405_SoundKey.right_3, LD405_SoundKey.dance_3,
            [("ribbon", LD405_SoundKey.ribbon_3), ("top hat", LD405_SoundKey.top_3), ("crown", null)]),
        (Backdrops.Park.In(Season.Autumn), Cast.Dozo, "dance", s_belly, LD405_SoundKey.hello_4, LD405_SoundKey.ask_4, LD405_SoundKey.right_4, LD405_SoundKey.dance_4,
            [("alarm clock", LD405_SoundKey.clock_4), ("sports medal", null), ("yo yo", LD405_SoundKey.ball_4)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var round in s_rounds)
            scene.Stage<LD405_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom - 40;
                stage.hero = stage.Node.Figure(round.Hero, new(-380, ground), Size, order: 30);
                var (bone, at, height) = round.Fit;
                var shadow = PartPlace.On(stage.hero, bone, Pictures.Get(Array.Find(round.Things, static thing => thing.Reason is null).Thing), at, height, order: 31);
                var bench = Bench.Add(stage.Node, new(330, ground), new(700, 170), Colors.Pink);
                stage.Offer(new(shadow, round.Question, round.Praise), bench, Apart, [.. round.Things.Select(static thing => (Pictures.Get(thing.Thing), thing.Reason))]);
                (stage.dance, stage.hi, stage.smile) = (round.Dance, round.Hi, round.Smile);
            });
    }
}
