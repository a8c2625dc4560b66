namespace Tovana.Contents.Logic.LD408;

/// <summary>Five faces on a stage, each with a piece that is missing. The other pieces come from faces that look alike.</summary>
public sealed class LD408Scene : Lecture
{
    private const float Size = 1.75f, Apart = 225;

    /// <summary>What is missing, seen from the neck, and how wide it is.</summary>
    private static readonly (Vector2 At, float Size) s_nose = (new(0, 50), 104), s_eye = (new(42, 82), 92), s_forehead = (new(0, 142), 96);

    /// <summary>The right piece is the one that has no reason against it.</summary>
    private static (Backdrop Where, SkeletonData Hero, (Vector2 At, float Size) Gap, string Hi, string Question, string Praise, string Smile, (SkeletonData Whose, string? Reason)[] Pieces)[] Rounds =>
    [
        (Backdrops.FarmYard, Guests.Get("pig"), s_nose, LD408_SoundKey.hello0, LD408_SoundKey.intro, LD408_SoundKey.right0, LD408_SoundKey.good0,
            [(Guests.Get("mouse"), LD408_SoundKey.mouse0), (Guests.Get("pig"), null), (Guests.Get("dog"), LD408_SoundKey.dog0)]),
        (Backdrops.Garden.In(Season.Spring), Cast.Veziz, s_eye, LD408_SoundKey.hello1, LD408_SoundKey.ask1, LD408_SoundKey.right1, LD408_SoundKey.good1,
            [(Cast.Veziz, null), (Guests.Get("polar bear"), LD408_SoundKey.white1), (Cast.Komi, LD408_SoundKey.grey1)]),
        (Backdrops.Street.At(Daytime.Evening), Cast.Zerodavi, s_eye, LD408_SoundKey.hello2, LD408_SoundKey.ask2, LD408_SoundKey.right2, LD408_SoundKey.good2,
            [(Cast.Vovev, LD408_SoundKey.plain2), (Cast.Vezez, LD408_SoundKey.sad2), (Cast.Zerodavi, null)]),
        (Backdrops.Meadow.In(Season.Autumn), Guests.Get("tiger"), s_forehead, LD408_SoundKey.hello3, LD408_SoundKey.ask3, LD408_SoundKey.right3, LD408_SoundKey.good3,
            [(Guests.Get("lion"), LD408_SoundKey.lion3), (Guests.Get("tiger"), null), (Guests.Get("bear"), LD408_SoundKey.bear3)]),
        (Backdrops.SnowField, Guests.Get("bear"), s_nose, LD408_SoundKey.hello4, LD408_SoundKey.ask4, LD408_SoundKey.right4, LD408_SoundKey.good4,
            [(Guests.Get("monkey"), LD408_SoundKey.monkey4), (Guests.Get("hamster"), LD408_SoundKey.hamster4), (Guests.Get("bear"), null)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<LD408_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom - 50;
                stage.hero = stage.Node.Figure(round.Hero, new(-370, ground), Size, order: 30);
                var (at, size) = round.Gap;
                var gap = PartPlace.Over(stage.hero, "head", FacePiece.Of(round.Hero, at, size), at, size, order: 31);
                var bench = stage.AddBench(new(330, ground), new(700, 170), Colors.Purple);
                stage.Offer(new(gap, round.Question, round.Praise), bench, Apart, [.. round.Pieces.Select(piece => (FacePiece.Of(piece.Whose, at, size), piece.Reason))]);
                stage.curtain = stage.Node.StageCurtain();
                (stage.hi, stage.smile) = (round.Hi, round.Smile);
                stage.showHandGuideAtAppear = i == 0;
            });
    }
}
