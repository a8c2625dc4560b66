/*
 * Builds the five stages of a lecture in which two halves of a shape look for what they make.
 * Build turns each row of s_rounds into one LS406_Stage: backdrop, floating halves, the hidden
 * whole, and a bench with the answers. The right form goes first into LayOut and the others follow
 * in their own order, and the later search for choices relies on that. OwnReason then gives some
 * wrong answers words of their own.
 */
namespace Tovana.Contents.Logic.LS406;

/// <summary>Five shapes in halves, each where it is at home.</summary>
[SoundsOf(typeof(JoiningStage))]
public sealed class LS406Scene : Lecture
{
    /// <summary>
    /// Apart is both the step between answers and the measure of the bench: two others make it (2 +
    /// 1) * 300 = 900 wide, three make it 1200.
    /// </summary>
    private const float BenchFoot = -525, BenchHeight = 50, Apart = 300;

    private static readonly Vector2 s_parts = new(0, 110);

    /// <summary>What the halves make, how they are cut, and who they are.</summary>
    private static readonly (Backdrop Where, string Name, Shape Whole, float Cut, Color Color, Shape[] Others, string Hi, string Look, string Fail, string Smile)[] s_rounds =
    [
        (Backdrops.Park.In(Season.Spring), "heart girl", Forms.Heart, 0, Colors.Pink, [Forms.Ball, Forms.Diamond],
            LS406_SoundKey.hi_0, LS406_SoundKey.look_0, LS406_SoundKey.fail_0, LS406_SoundKey.smile_0),
        (Backdrops.Castle.At(Daytime.Night), "star boy", Forms.Star, 0, Colors.Yellow, [Forms.Flower, Forms.Diamond],
            LS406_SoundKey.hi_1, LS406_SoundKey.look_1, LS406_SoundKey.fail_1, LS406_SoundKey.smile_1),
        (Backdrops.SnowField.At(Daytime.Night), "moon girl", Forms.Moon, 90, Color.Rgb(0xFFE08A), [Forms.Ball, Forms.Drop],
            LS406_SoundKey.hi_2, LS406_SoundKey.look_2, LS406_SoundKey.fail_2, LS406_SoundKey.smile_2),
        (Backdrops.Orchard.In(Season.Autumn), "leaf boy", Forms.Leaf, 62, Colors.Orange, [Forms.Drop, Forms.Diamond, Forms.Heart],
            LS406_SoundKey.hi_3, LS406_SoundKey.look_3, LS406_SoundKey.fail_3, LS406_SoundKey.smile_3),
        (Backdrops.Garden, "butterfly girl", Forms.Butterfly, 0, Colors.Purple, [Forms.Bow, Forms.Heart, Forms.Flower],
            LS406_SoundKey.hi_4, LS406_SoundKey.look_4, LS406_SoundKey.fail_4, LS406_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9C9F5));
        foreach (var round in s_rounds)
            scene.Stage<LS406_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var form = JoinedForm.Halves(round.Name, round.Whole, round.Cut);
                // The index i keeps the names of the two halves apart.
                stage.parts = TwoParts.Add(stage.Node, form, s_parts, (parent, shape, i) => LivingShape.Add(parent, new($"flying half {i} of {round.Name}", round.Color, shape), default, order: 60).Node);
                // Taking away the shape's own Bottom puts that edge at y = -330, however tall the
                // shape is: a Bottom of -150 gives a node at -180. The stage later reads this
                // place as the one where the whole has to stand.
                stage.correctButtonSpine = LivingShape.Add(stage.Node, new(round.Name, round.Color, round.Whole), new(0, -330 - round.Whole.Bounds.Bottom), order: 60);
                stage.bench = new Node("bench", stage.Node);
                var top = Bench.Add(stage.bench, new(0, BenchFoot), new((round.Others.Length + 1) * Apart, BenchHeight), Colors.Wood, order: 30);
                // This must come before the loop below, which reads stage.choices. Only the right
                // form is cut by round.Cut; the others keep the default cut of Halves.
                stage.LayOut([form, .. round.Others.Select((other, i) => JoinedForm.Halves($"not the {round.Name} {i}", other))], top, Apart);
                // Skip(1) passes over the right form, so that each other meets its own choice.
                // Where OwnReason gives null, no entry is made in reasons.
                foreach (var (other, choice) in round.Others.Zip(stage.choices.Skip(1)))
                    if (OwnReason(round.Whole, other) is { } reason)
                        stage.reasons[choice] = reason;
                (stage.hi, stage.look, stage.fail, stage.smile) = (round.Hi, round.Look, round.Fail, round.Smile);
            });
    }

    /// <summary>A ball is round at the top like a heart, and a diamond has points like a star: of these something else has to be said.</summary>
    private static string? OwnReason(Shape whole, Shape other) =>
        whole == Forms.Heart && other == Forms.Ball ? LS406_SoundKey.ball_0
        : whole == Forms.Star && other == Forms.Diamond ? LS406_SoundKey.diamond_1
        : null;
}
