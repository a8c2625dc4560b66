using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0464;

/// <summary>Dozo walks through his field, and pulls up a crop with each step. At the end all of it stands there in baskets.</summary>
public sealed class C0464Scene : CodingScene
{
    private const int StagesWithArrows = 3;
    private const float Floor = -330, CropInHand = 130;

    private static readonly Rect s_besideLast = new(-700, -130, 160, 150);

    private static Bed[] Beds =>
    [
        new("carrot", Grounds.Lawn.In(Season.Spring), Leaves.Feathers, C0464_SoundKey.kr_c0464_ppi_01, C0464_SoundKey.kr_c0464_ppi_02, Cast.Vovev, Animals.Get("rabbit"),
            ScriptStep.Repeat(3, Left)),
        new("potato", Grounds.Meadow, Leaves.Round, C0464_SoundKey.Potatoes, C0464_SoundKey.kr_c0464_ppi_03, Cast.Bimo, Animals.Get("cow"),
            ScriptStep.Repeat(2, Right, Up)),
        new("onion", Grounds.Earth, Leaves.Spikes, C0464_SoundKey.Onions, C0464_SoundKey.kr_c0464_ppi_04, Cast.Vezez, Animals.Get("sheep"),
            ScriptStep.Repeat(4, Right), ScriptStep.Repeat(2, Down)),
        new("garlic", Grounds.Lawn.In(Season.Autumn), Leaves.Spikes, C0464_SoundKey.Garlic, C0464_SoundKey.kr_c0464_ppi_05, Cast.Zerodavi, Animals.Get("goat"),
            ScriptStep.Repeat(2, Right, Right, Up, Right)),
        new("peanuts", Grounds.Lawn, Leaves.Peanut, C0464_SoundKey.Peanuts, C0464_SoundKey.kr_c0464_ppi_06, Cast.Komi, Animals.Get("mouse"),
            ScriptStep.Repeat(5, Right), Up, Up, ScriptStep.Repeat(5, Left)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC99A6B));
        foreach (var (i, bed) in Beds.Index())
            scene.Stage<C0464_Stage>(stage => Lay(stage, bed, i));
        scene.Stage<C0464_Outro>(static stage =>
        {
            Backdrops.FarmYard.AddTo(stage.Node);
            foreach (var (i, bed) in Beds.Index())
                stage.Node.Picture(FieldPictures.Basket(Pictures.Get(bed.Crop), 5), new(-640 + (i * 215), Floor - 60 + (i % 2 * 40)), 220, order: 20 - (i % 2));
            stage.spine = stage.Node.Figure(Cast.Dozo, new(600, Floor - 60), 1.15f, order: 30);
            stage.friends = [.. Beds.Take(4).Select((bed, i) => stage.Node.Figure(bed.Friend, new(-560 + (i * 235), Floor + 90), 0.85f, order: 10))];
        });
    }

    private static void Lay(C0464_Stage stage, Bed bed, int number)
    {
        bed.Ground.AddTo(stage.Node);
        stage.AddTiles(static _ => FieldPictures.Soil, bed.Steps);
        stage.AddPawn(Cast.Dozo);
        stage.crop = Pictures.Get(bed.Crop);
        stage.load = Load.Add(stage.pawn.Node, stage.crop);
        stage.roadObjs = [.. stage.tiles.Skip(1).Select(tile => Plant.Add(tile.Node, bed.Leaves, stage.Cell))];
        stage.basket = stage.Node.Picture(FieldPictures.Basket(stage.crop, 0), stage.Beside, stage.Cell, order: 25);
        stage.goal = stage.basket.Node;
        var animal = stage.Watchers(bed.Friend, bed.Animal)[^1];
        if (number == Beds.Length - 1)
        {
            // Beside the longest way there is room on a narrow screen, too.
            stage.Keep(s_besideLast);
            animal.Node.LocalPosition = new(s_besideLast.Center.X, s_besideLast.Bottom, 0);
        }
        stage.Around((Pictures.Get("deciduous tree"), 240), (Pictures.Get("sunflower"), 150), (Pictures.Get("wood"), 100));
        stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down), BlockKind.Repeat()]);
        stage.AddHint();
        var guide = stage.Node.Figure(Cast.Dozo, new(-560, -520), 1.2f, order: 60);
        guide.Hold(stage.crop, CropInHand);
        stage.spineGuide = guide.Node.Add<ProgrammingGuide>(own => (own.figure, own.animClear) = (guide, "smile"));
        (stage.task, stage.clear, stage.showsArrows) = (bed.Task, bed.Clear, number < StagesWithArrows);
        stage.showsHand = stage.hidesHintButton = number == 0;
        stage.praisesFrame = bed.Steps is [_];
    }

    private sealed record Bed(string Crop, Backdrop Ground, Leaves Leaves, string Task, string Clear, SkeletonData Friend, SkeletonData Animal, params IReadOnlyList<ScriptStep> Steps);
}
