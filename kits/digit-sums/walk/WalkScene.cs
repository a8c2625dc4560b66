namespace Tovana.Modules.DigitSums;

/// <summary>A lecture in which friends walk, and the child's sums help them over hurdles.</summary>
public abstract class WalkScene : DigitSumScene
{
    private const float Feet = -345, ApartAtEnd = 300, SumsX = -305, SumsWidth = 780;

    /// <param name="cover">The colour between the sums and the result, and of all that is around them.</param>
    /// <param name="place">Where the walk ends.</param>
    /// <param name="way">What the friends walk through.</param>
    protected MO671_ShareData Begin(SumPlan sums, SumSounds sounds, Color cover, Backdrop place, WalkPlace way, params IReadOnlyList<SkeletonData> friends)
    {
        var game = Begin<MO671_ShareData>(sums, sounds, cover);
        game.board.Picture(SumPaper.Draw(cover), Vector2.Zero, Backdrop.Height).SortingLayer = SortingLayers.Background;
        game.panelRoom = Rect.Around(new(SumsX, 20), new(SumsWidth, 700));
        game.topUI.startTrail = new(SumsX, 60);
        game.stageGameController = MO671_StageGameController.Add(game.board, way, friends);
        game.intro = AddIntro(game);
        var result = AddResult<WalkResult>(game, place);
        result.friends = [.. friends.Zip(Arrange.Row(friends.Count, ApartAtEnd)).Select(friend => result.clearRoot.Figure(friend.First, friend.Second + new Vector2(0, Feet), order: 10))];
        // Whoever has lost sees them to both sides of the buttons.
        foreach (var (i, friend) in friends.Index())
            result.failRoot.Figure(friend, new((i % 2 == 0 ? -1 : 1) * (i < 2 ? 600 : 430), Feet), friends.Count == 1 ? 1 : 0.8f, order: 12 - i);
        return game;
    }

    /// <summary>What happens before the first sum.</summary>
    protected virtual MO671_Intro AddIntro(MO671_ShareData game) => game.Node.Add<MO671_Intro>();
}
