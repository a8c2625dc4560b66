/*
 * Builds the lesson from the table of sites: an intro, one C1064_Stage for each site, and an
 * outro. Build hands each site to Lay, which furnishes the stage with ground, rails, train, jewels
 * and blocks, and then sets the keys and helps itself. A new site therefore needs an entry in the
 * table and no new code, but its place there decides how much help the child gets.
 */
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C1064;

/// <summary>A dwarf rides through a mine in his little train. The child steers it to jewels, with frames that repeat what comes again and again.</summary>
public sealed class C1064Scene : CodingScene
{
    private static readonly Color s_dark = Color.Rgb(0x4A4468);

    /// <summary>
    /// Made once and kept, so the outro loads the very pictures that the stages dig out. A repeat
    /// counts as all its moves: Repeat(2, Left, Left, Down) makes a way of six, and the white site,
    /// with 5, 2 and 5, one of twelve.
    /// </summary>
    private IReadOnlyList<JewelSite> Sites => field ??=
    [
        new(Ores.Jewel(Colors.Red, 8), Colors.Red, Color.Rgb(0x8E7FA3), ScriptStep.Repeat(3, Right))
        {
            Task = C1064_SoundKey.kr_c1064_mch_08, Clear = C1064_SoundKey.kr_c1064_mch_02, Watchers = [Animals.Get("mouse"), Cast.Rudov],
        },
        new(Ores.Jewel(Colors.Green, 8, 0.74f), Colors.Green, Color.Rgb(0x7E9385), ScriptStep.Repeat(2, Right, Up))
        {
            Task = C1064_SoundKey.TaskGreen, Clear = C1064_SoundKey.kr_c1064_mch_04, Watchers = [Animals.Get("frog"), Cast.Ziri], Joy = "nod",
        },
        new(Ores.Jewel(Colors.Blue, 6), Colors.Blue, Color.Rgb(0x7389A8), ScriptStep.Repeat(2, Left, Left, Down))
        {
            Task = C1064_SoundKey.TaskBlue, Clear = C1064_SoundKey.kr_c1064_mch_03, Watchers = [Cast.Komi, Animals.Get("owl")], Joy = "clear",
        },
        new(Ores.Jewel(Colors.Purple, 5), Colors.Purple, Color.Rgb(0xA3846F), ScriptStep.Repeat(3, Down), ScriptStep.Repeat(5, Left))
        {
            Task = C1064_SoundKey.TaskPurple, Clear = C1064_SoundKey.kr_c1064_mch_05, Watchers = [Animals.Get("mouse"), Cast.Vuda], Joy = "stagger",
        },
        new(Ores.Jewel(Color.Rgb(0xCDEBFA), 10), Color.Rgb(0xCDEBFA), Color.Rgb(0x6A6796), ScriptStep.Repeat(5, Right), ScriptStep.Repeat(2, Up), ScriptStep.Repeat(5, Left))
        {
            Task = C1064_SoundKey.TaskWhite, Clear = C1064_SoundKey.kr_c1064_mch_06, Watchers = [Cast.Zoder], Joy = "cheer",
        },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(s_dark);
        scene.Stage<C1064_LectureIntroStage>(static stage => stage.train = MineTrain.Add(stage.Node, []));
        foreach (var (i, site) in Sites.Index())
            scene.Stage<C1064_Stage>(stage =>
            {
                Lay(stage, site);
                (stage.task, stage.clear, stage.joy) = (site.Task, site.Clear, site.Joy);
                (stage.showsHand, stage.praisesFrame) = (i == 0, site.Steps is [_]);
                // True for red, green and blue. The same three have praisesFrame, yet that follows
                // from their single step and this from their place, so a change in the order of
                // the sites can part the two.
                stage.showsArrows = i < 3;
            });
        // The jewels keep the order of the sites. MineTrain puts the first three in the lower row,
        // at -120, 0 and 120, and the other two above, at -60 and 60; a sixth would come to 180,
        // and the upper row would no longer be centred.
        scene.Stage<C1064_LectureOutroStage>(stage => stage.train = MineTrain.Add(stage.Node, [.. Sites.Select(static site => site.Jewel)]));
    }

    private static void Lay(C1064_Stage stage, JewelSite site)
    {
        stage.Node.Picture(MinePictures.Floor(site.Rock, site.Glitter), default, order: -100);
        stage.AddTiles(sides => MinePictures.Rails(sides, site.Rock), site.Steps);
        stage.AddPawn(MinePictures.Train);
        stage.AddLode(site.Jewel, site.Rock, Guests.Get("dwarf"));
        stage.air = stage.Node.Effect(Particles.Sparkle with { Area = new Vector2(1600, 460), Rate = 4, Size = (24, 56) }, at: new(0, 130));
        stage.Watchers(site.Watchers);
        stage.Around((MinePictures.Lamp, 230), (MinePictures.Crystals(site.Glitter), 170), (Ores.Rock(site.Rock), 120), (MinePictures.Crystals(site.Glitter.Lighter(0.3f)), 130));
        stage.Strew((Pictures.Get("rock"), 60), (MinePictures.Crystals(site.Glitter), 80));
        // The choice is the same at each site, even at the red one, which needs nothing but Right.
        stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down), BlockKind.Repeat()]);
        stage.AddHint();
    }
}
