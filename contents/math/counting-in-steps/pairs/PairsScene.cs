namespace Tovana.Contents.Math.Pairs;

/// <summary>A lecture in which things look for a partner. Its effects and some of its lines are heard without being listed.</summary>
public abstract class PairsScene : Lecture
{
    private const float ShelfY = -395, ShelfThing = 140, ShelfWidth = 1300, MiddleY = 105, Ground = -320;

    protected LectureScene<BasicEntry, ShareData, StageBase> Begin(Color cover)
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(cover);
        return scene;
    }

    /// <summary>Spreads so many things over the stage, none of which touches another, and puts the shelf below them.</summary>
    protected static void Fill(PairStage stage, int count, Picture thing, Color color, Hold hold)
    {
        var isMany = count > 10;
        var (rows, height, pairs) = (isMany ? 3 : 2, isMany ? 128 : 215 - (count * 6.5f), (count + 1) / 2);
        var apart = new Vector2(MathF.Min(290, 1230f / ((count + rows - 1) / rows)), isMany ? 172 : 245);
        var places = Arrange.Rows(count, rows, apart);
        if (hold != Hold.Air)
            Rack.Add(stage.Node, hold, [.. places.Select(static at => at.Y).Distinct().Select(y => y + MiddleY + (height * (hold == Hold.Lines ? 0.46f : -0.42f)))], places.Max(static at => at.X * 2) + height + 40, Ground);
        stage.questionItems = [.. places.Select((at, i) => Item(stage.Node, thing, at + new Vector2(0, MiddleY), height, i))];
        stage.shelf = PairShelf.Add(stage.Node, pairs, MathF.Min(ShelfThing, ShelfWidth / pairs / PairShelf.Wide), new(0, ShelfY), color);
        var card = Things.Card("", color, 260, 230);
        stage.answerTitle = stage.Node.Picture(card, new(0, MiddleY), order: 900).Node;
        stage.answerTitle.Words($"{count}", new(0, 4), 176, color.Darker(0.25f), order: 901);
    }

    private static LoosePiece Item(Node stage, Picture thing, Vector2 at, float height, int i)
    {
        var item = stage.Picture(thing, at, height, order: 100 + i).Node;
        item.Name = $"{thing.Name.Split(' ')[0]} {i + 1}";
        item.Area(new(height + 10, height + 10));
        item.Add<DropPlace>();
        return item.Add<LoosePiece>();
    }
}
