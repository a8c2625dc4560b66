namespace Tovana.Contents.Logic.Patterns;

/// <summary>Rows of tiles side by side in one long land.</summary>
public static class HopScene
{
    /// <summary>How much larger a tile is as long as it can be chosen.</summary>
    public const float ChoiceSize = 1.25f;

    private const float Start = -615, FirstTile = -440, Apart = 150, ChestAt = 590, BesideChest = 455, ChestSize = 230, HeroSize = 0.74f, ChoicesAt = -405, ChoicesApart = 270, SlideSeconds = 1;

    /// <param name="tilesAt">How high the middle of the tiles is.</param>
    /// <param name="ground">Where the feet are at the beginning and at the end.</param>
    /// <param name="furnish">Adds what else the place needs.</param>
    /// <param name="startsAfter">How long one sees the first place before somebody comes.</param>
    /// <param name="choicesStay">How long one still sees the other choices after the right one.</param>
    public static void Build(string code, HopSounds sounds, string hi, IReadOnlyList<HopRound> rounds, float tilesAt, float ground, Action<Node>? furnish = null, float startsAfter = 0, float choicesStay = 0)
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(code);
        scene.Slides(SlideSeconds);
        foreach (var (i, round) in rounds.Index())
            scene.Stage<HopStage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                round.Where.AddTo(stage.Node);
                furnish?.Invoke(stage.Node);
                (stage.sounds, stage.hi, stage.told, stage.hint, stage.thanks) = (sounds, i == 0 ? hi : "", round.Told, round.Hint, round.Thanks);
                (stage.gap, stage.startsAfter, stage.choicesStay) = (round.Gap, i == 0 ? startsAfter : 0, choicesStay);
                var places = round.Row.Select((_, place) => new Vector2(FirstTile + (place * Apart), tilesAt)).ToArray();
                stage.tiles = [.. round.Row.Zip(places).Where((_, place) => place != round.Gap).Select(tile => Tile(stage.Node, tile.First, tile.Second, 1))];
                stage.steps = [.. round.Row.Zip(places, static (tile, at) => at + new Vector2(0, tile.Top)), new(BesideChest, ground)];
                stage.mark = stage.Node.Picture(Things.Gap(130, 130), places[round.Gap], 130, order: 11).Node;
                stage.missing = Tile(stage.Node, round.Row[round.Gap], places[round.Gap], 1);
                stage.hero = stage.Node.Figure(round.Hero.Before, new(Start, ground), HeroSize, order: 30);
                stage.dressed = stage.Node.Figure(round.Hero.After, new(Start, ground), HeroSize, order: 30);
                if (round.Held is { } held)
                    stage.dressed.Hold(held, held.Size.Y);
                stage.chest = stage.Node.Figure(Rigs.Opener(Things.Chest(), Things.Chest(isOpen: true), ChestSize), new(ChestAt, ground), order: 20);
                stage.gift = stage.Node.Picture(round.Gift, new(ChestAt, ground + (ChestSize / 2)), 170, order: 25).Node;
                stage.choices = [.. round.Others.Prepend(round.Row[round.Gap]).Zip(Arrange.Row(round.Others.Length + 1, ChoicesApart), (tile, at) => Tile(stage.Node, tile, new(at.X, ChoicesAt), ChoiceSize))];
                stage.choices.ForEach(static choice => BrightEdge.Add(choice));
                stage.answers = [stage.choices[0]];
                stage.useShuffle = true;
            });
    }

    private static Node Tile(Node stage, HopTile tile, Vector2 at, float size)
    {
        var node = stage.Picture(tile.Picture, at, tile.Height * size, order: 12).Node;
        node.Name = tile.Name;
        return node;
    }
}
