namespace Tovana.Contents.Logic.LD414;

/// <summary>Five building machines, each without what it needs for its work.</summary>
public sealed class LD414Scene : Lecture
{
    private const float Apart = 205;
    private const int PartOrder = 31;

    private static readonly Round[] s_rounds =
    [
        new("excavator", "bucket", Backdrops.ConstructionSite, Cast.Rudov, LD414_SoundKey.intro0, LD414_SoundKey.intro1, LD414_SoundKey.right0, LD414_SoundKey.work0,
            [(Hook, LD414_SoundKey.hook0), (Pictures.Get("gear"), LD414_SoundKey.gear0)], At: 1, LD414_SoundKey.vehicle_stageclear0, LD414_SoundKey.vehicle_move0),
        new("forklift", "fork", Backdrops.FarmYard, Cast.Veziz, LD414_SoundKey.hello1, LD414_SoundKey.ask1, LD414_SoundKey.right1, LD414_SoundKey.work1,
            [(Pictures.Get("ladder"), LD414_SoundKey.ladder1), (Pictures.Get("hammer"), LD414_SoundKey.hammer1)], At: 2, LD414_SoundKey.vehicle_stageclear1, LD414_SoundKey.vehicle_move1),
        new("crane truck", "hook", Backdrops.Street, Cast.Vovev, LD414_SoundKey.hello2, LD414_SoundKey.ask2, LD414_SoundKey.right2, LD414_SoundKey.work2,
            [(Pictures.Get("anchor"), LD414_SoundKey.anchor2), (Pictures.Get("closed umbrella"), LD414_SoundKey.cane2)], At: 0, LD414_SoundKey.vehicle_stageclear2, LD414_SoundKey.vehicle_move2),
        new("dump truck", "bed", Backdrops.Beach, Cast.Zerodavi, LD414_SoundKey.hello3, LD414_SoundKey.ask3, LD414_SoundKey.right3, LD414_SoundKey.work3,
            [(Pictures.Get("bathtub"), LD414_SoundKey.bath3), (Pictures.Get("canoe"), LD414_SoundKey.canoe3)], At: 2, LD414_SoundKey.vehicle_stageclear3, LD414_SoundKey.vehicle_move3),
        new("concrete mixer", "drum", Backdrops.ConstructionSite.At(Daytime.Night), Cast.Dozo, LD414_SoundKey.hello4, LD414_SoundKey.ask4, LD414_SoundKey.right4, LD414_SoundKey.work4,
            [(Pictures.Get("rugby football"), LD414_SoundKey.ball4), (Pictures.Get("oil drum"), LD414_SoundKey.barrel4)], At: 1, LD414_SoundKey.vehicle_stageclear4, LD414_SoundKey.vehicle_move4),
    ];

    private static Picture Hook => Vehicles.Get("crane truck").DefaultSkin.Find("hook", "hook")!.Sprite!.Picture!;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD98A));
        foreach (var round in s_rounds)
            scene.Stage<LD414_Stage>(stage =>
            {
                var bench = stage.Park(round.Where, round.Machine, round.Driver);
                var place = PartPlace.Of(stage.hero, round.Part, PartOrder);
                List<(Picture, string?)> pieces = [.. round.Wrong];
                pieces.Insert(round.At, (place.Part, null));
                stage.Offer(new(place, round.Question, round.Praise), bench, Apart, [.. pieces]);
                (stage.hi, stage.smile, stage.work, stage.byeBye) = (round.Hi, round.Smile, round.Work, round.Leaves);
                stage.showHandGuideAtAppear = round == s_rounds[0];
            });
    }

    /// <param name="Machine">What it is.</param>
    /// <param name="Part">What it has lost.</param>
    /// <param name="Where">Where it stands.</param>
    /// <param name="Driver">Speaks for it.</param>
    /// <param name="Hi">Tells what it can't do.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Praise">Names the part.</param>
    /// <param name="Smile">Is said while it works.</param>
    /// <param name="Wrong">What doesn't fit, and why.</param>
    /// <param name="At">Where the right part lies among them.</param>
    /// <param name="Work">Is heard while it works.</param>
    /// <param name="Leaves">Is heard when it drives off.</param>
    private sealed record Round(
        string Machine, string Part, Backdrop Where, SkeletonData Driver, string Hi, string Question, string Praise, string Smile,
        (Picture Look, string? Reason)[] Wrong, int At, string Work, string Leaves);
}
