/*
 * Turns each entry of Rounds into an LC602_Stage with its backdrop, a row of bins and, below it, a
 * row of things tinted in the bins' colours. Build deals the things out to the bins in turn, so
 * the order of names in a round decides which colour each of them gets. The bins are made first
 * and linked to their darker shades afterwards, because a link may point to a bin further along
 * the row. Bins are placed where they stand after rolling in; the stage itself moves them aside
 * before that.
 */
namespace Tovana.Contents.Logic.LC602;

/// <summary>Bins that are hungry for things of their colour, from two plain colours up to light and dark ones.</summary>
public class LC602Scene : Lecture
{
    private const float Ground = -270, ThingHeight = 180, ThingsAt = -420, ThingsApart = 205;

    /// <summary>They have to fit on a narrow screen; where there are only a few, they are larger.</summary>
    private const float BinsWidth = 1360, Size = 1.15f, Larger = 1.4f;

    /// <summary>
    /// The same value serves as a bin of its own and as the Shade of the lighter colour, which is
    /// how Build finds the one from the other.
    /// </summary>
    private static readonly BinColour s_darkRed = new(Colors.Red.Darker(0.3f), LC602_SoundKey.dark_red), s_darkBlue = new(Colors.Blue.Darker(0.3f), LC602_SoundKey.dark_blue);

    /// <summary>
    /// Names are dealt out by position, so with two bins "bucket" and "backpack" get the first
    /// colour, "book" and "teapot" the second. In the last round each name stands twice in a row,
    /// so that a light and a dark one of the same thing lie side by side.
    /// </summary>
    protected virtual IReadOnlyList<BinRound> Rounds =>
    [
        new(Backdrops.PlayStreet, LC602_SoundKey.hi_0, LC602_SoundKey.question_0, LC602_SoundKey.smile_0, [BinColour.Yellow, BinColour.Blue], "bucket", "book", "backpack", "teapot"),
        new(Backdrops.Pasture.In(Season.Autumn), LC602_SoundKey.hi_1, LC602_SoundKey.question_1, LC602_SoundKey.smile_1, [BinColour.Red, BinColour.Green], "balloon", "teapot", "book", "umbrella", "bucket"),
        new(Backdrops.Kitchen, LC602_SoundKey.hi_2, LC602_SoundKey.question_2, LC602_SoundKey.smile_2, [BinColour.Orange, BinColour.Purple, BinColour.Blue], "teapot", "bucket", "umbrella", "backpack", "book", "t-shirt"),
        new(Backdrops.Playground, LC602_SoundKey.hi_3, LC602_SoundKey.question_3, LC602_SoundKey.smile_3, [BinColour.Yellow, BinColour.Red, BinColour.Purple, BinColour.Green], "backpack", "balloon", "bucket", "umbrella", "book", "t-shirt"),
        new(Backdrops.PlayStreet.At(Daytime.Evening), LC602_SoundKey.hi_4, LC602_SoundKey.question_4, LC602_SoundKey.smile_4, [BinColour.Red with { Shade = s_darkRed }, s_darkRed, BinColour.Blue with { Shade = s_darkBlue }, s_darkBlue], "bucket", "bucket", "book", "book", "t-shirt", "t-shirt"),
    ];

    /// <summary>What is wrong with the other shade of a bin's colour.</summary>
    protected virtual string Nearly => LC602_SoundKey.too_dark;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var round in Rounds)
            scene.Stage<LC602_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
                // The key is the position modulo the number of bins. With four bins and six
                // things, bin 0 gets things 0 and 4, bin 1 gets 1 and 5, and bins 2 and 3 get one
                // each. Every bin needs at least one thing, so a round must not have more bins
                // than things.
                var things = round.Things.Zip(Arrange.Row(round.Things.Length, ThingsApart), (name, at) => (Name: name, At: at)).Index().ToLookup(thing => thing.Index % round.Bins.Length, static thing => thing.Item);
                // The width is shared out evenly: two bins stand 680 apart, four only 340, which
                // is why four take the smaller size below.
                foreach (var (i, at) in Arrange.Row(round.Bins.Length, BinsWidth / round.Bins.Length).Index())
                {
                    var (color, wrong) = round.Bins[i];
                    stage.AddPlace(ColourBin.Add(stage.Node, color, new(at.X, Ground), round.Bins.Length > 3 ? Size : Larger, order: 10 + i), wrong,
                        [.. things[i].Select(thing => stage.Node.Picture(Pictures.Get(thing.Name).Tint(color), new(thing.At.X, ThingsAt), ThingHeight, order: 40).Node)]);
                }
                var bins = stage.places.Cast<ColourBin>().ToArray();
                // A Shade must be among the Bins of the same round: IndexOf gives -1 for a missing
                // one, and the array access then throws. In the last round red names dark red,
                // found at index 1, so bins[0].shade becomes bins[1].
                foreach (var (bin, color) in bins.Zip(round.Bins))
                    (bin.shade, bin.nearly) = (color.Shade is { } shade ? bins[Array.IndexOf(round.Bins, shade)] : null, Nearly);
                stage.useShuffle = true;
            });
    }
}
