/*
 * Turns each entry of the night table into one MO616_Stage with a backdrop, twinkling sky,
 * shuffled stars to land on and a row of saucers that carry the sums. Star and Ufo build the nodes
 * and fill the fields on which MO616_Stage and MO616_UFO rely for landing and whirling away. The
 * same table feeds Sums, whose texts have to match what the stage says.
 */
namespace Tovana.Contents.Math.MO616;

/// <summary>Little monsters fly through the night, and each wants to land on the star with the answer to its sum.</summary>
public sealed class MO616Scene : Lecture
{
    private const float StarsY = 110, SkyY = 400, StarSize = 260, StarsApart = 420, UfosY = -440, UfosApart = 375, UfoHeight = 160, SumAbove = 115, FliesAbove = 225, AlienHeight = 170;

    /// <summary>
    /// Sums cuts these texts by position, so an answer is one digit after a space, and it has to be
    /// among the stars of its night. "1 + 1 = 2" becomes "1 + 1 = ?", and with star 3 "1 + 1 ≠ 3",
    /// just as SendHome says it.
    /// </summary>
    private static readonly (int[] Stars, string[] Sums, Backdrop Where)[] s_nights =
    [
        ([2, 3], ["1 + 1 = 2"], Backdrops.Space),
        ([3, 4], ["1 + 2 = 3"], Backdrops.Meadow.At(Daytime.Night)),
        ([2, 3], ["2 + 1 = 3"], Backdrops.Sky.At(Daytime.Night)),
        ([3, 4, 5], ["2 + 2 = 4"], Backdrops.NightSky),
        ([5, 6, 8], ["2 + 3 = 5", "4 + 4 = 8"], Backdrops.Rooftops.At(Daytime.Night)),
        ([6, 7, 8], ["3 + 3 = 6", "5 + 3 = 8"], Backdrops.Space),
    ];

    /// <summary>Now and then a small star twinkles.</summary>
    private static readonly ParticleSettings s_twinkling = Particles.Sparkle with { Area = new(1700, 170), Rate = 0.36f, Size = (40, 76) };

    /// <summary>Each as it is asked and told, and why the other stars are wrong.</summary>
    public override IEnumerable<string> Sums => s_nights.SelectMany(static night => night.Sums.SelectMany(sum =>
        new[] { $"{sum[..^1]}?", sum }.Concat(night.Stars.Where(star => !sum.EndsWith($" {star}", StringComparison.Ordinal)).Select(star => $"{sum[..^3]}≠ {star}"))));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        (scene.Entry.customCompleteTempOption, scene.Entry.useRandomParticle, scene.Entry.lectureCompleteOptionName) = (true, false, nameof(LectureStateCompleteTempType.Temp1));
        scene.CoversChanges(Color.Rgb(0x4A4A8A));
        foreach (var (i, night) in s_nights.Index())
            scene.Stage<MO616_Stage>(stage =>
            {
                night.Where.AddTo(stage.Node);
                stage.Node.Effect(s_twinkling, at: new(0, SkyY), order: 5).PlaysAtOnce = true;
                stage.task = MO616_SoundKey.stage_start_nar[i];
                // The numbers are shuffled before they are paired with the places, so the answer
                // has no fixed spot.
                stage.places = [.. Game.Current.Random.Shuffle(night.Stars).Zip(Arrange.Row(night.Stars.Length, StarsApart), (number, at) => Star(stage.Node, number, at + new Vector2(0, StarsY)))];
                // A saucer right of the middle takes the monster three further on, wrapping at the
                // end of the list: at index 4 that is 7 % Count instead of 4 % Count.
                stage.carried = [.. night.Sums.Zip(Arrange.Row(night.Sums.Length, UfosApart), (sum, at) => Ufo(stage.Node, sum, Monsters.All[(i + (at.X > 0 ? 3 : 0)) % Monsters.All.Count], at + new Vector2(0, UfosY)))];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static DropPlace Star(Node stage, int number, Vector2 at)
    {
        var node = new Node($"star {number}", stage) { LocalPosition = new(at, 0) };
        node.Picture(Pictures.Get("star"), default, StarSize, order: 10);
        // SendHome reads this text back from the node to name the wrong number.
        node.Words($"{number}", new(0, -14), 120, Colors.Ink, order: 11);
        node.Area(new(340, 320));
        var star = CarriedSum.Place(node, number, new(0, FliesAbove));
        star.Swelling = 1.1f;
        return star;
    }

    private static MO616_UFO Ufo(Node stage, string sum, SkeletonData alien, Vector2 at)
    {
        var node = new Node($"saucer {sum}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(380, 200));
        var look = Vehicles.Get("flying saucer");
        var board = Things.Card("", Color.White, 350, 96);
        // The last word of the sum is its answer, so "2 + 3 = 5" gives 5. The stars that circle
        // have to be set by the time OnCreate switches them off.
        return node.Add<MO616_UFO>(ufo =>
        {
            (ufo.piece, ufo.number) = (node.Add<MO616_Flight>(), int.Parse(sum.Split(' ')[^1]));
            ufo.figure = node.Figure(look, new(0, -UfoHeight / 2), height: UfoHeight, order: 30);
            ufo.formula = node.SumOn(board, sum, new(0, SumAbove), 72, order: 31);
            ufo.dizzy = node.Picture(Pictures.Get("dizzy"), new(UfoHeight * 0.95f, UfoHeight * 0.15f), 110, order: 32).Node;
            // It belongs to the stage, not to the saucer, so it can stay on the star when the
            // saucer leaves. Welcome brings it to the saucer before it jumps.
            ufo.alien = stage.Figure(alien, default, height: AlienHeight, order: 40);
            BrightEdge.Add(ufo.figure, node);
        });
    }
}
