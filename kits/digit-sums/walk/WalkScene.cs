namespace Tovana.Modules.DigitSums;

/// <summary>A lecture in which friends walk, and the child's sums help them over hurdles.</summary>
public abstract class WalkScene : DigitSumScene
{
    private const float Feet = -345;

    private static Picture Veil => field ??= Picture.Draw("veil", Backdrop.Width, Backdrop.Height, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.White.WithAlpha(0.68f)));

    /// <param name="cover">The colour between the sums and the result, and of the keypad.</param>
    /// <param name="place">Seen pale behind the sums, and at the end.</param>
    /// <param name="way">What the friends walk through.</param>
    protected MO671_ShareData Begin(SumPlan sums, SumSounds sounds, Color cover, Backdrop place, WalkPlace way, params IReadOnlyList<SkeletonData> friends)
    {
        var game = Begin<MO671_ShareData>(sums, sounds, cover, place);
        var veil = game.board.Picture(Veil, Vector2.Zero, Backdrop.Height, order: 1);
        veil.SortingLayer = SortingLayers.Background;
        game.stageGameController = MO671_StageGameController.Add(game.board, way, friends);
        game.intro = game.Node.Add<MO671_Intro>();
        var result = AddResult(game, place);
        foreach (var (i, friend) in friends.Index())
        {
            var middle = i - ((friends.Count - 1) / 2f);
            result.clearAnim = [.. result.clearAnim, (result.clearRoot.Figure(friend, new(middle * 300, Feet), order: 10), "clear")];
            // To both sides of the buttons.
            var side = friends.Count == 1 || middle < 0 ? -1 : 1;
            result.failRoot.Figure(friend, new(side * (i % 2 == 0 ? 600 : 420), Feet), friends.Count == 1 ? 1 : 0.75f, order: 10);
        }
        return game;
    }
}
