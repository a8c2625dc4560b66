namespace Tovana.Modules.DigitSums;

/// <summary>A lecture with many sums that are typed digit by digit: a keypad below, marks above, and between them the sums and a friend.</summary>
public abstract class DigitSumScene : KeypadGameScene
{
    private const float MiddleOfSums = -165, KeypadY = -448, MarksY = 475, SecondsToHint = 7;

    /// <param name="cover">The colour between the sums and the result, and of the keypad.</param>
    protected T Begin<T>(SumPlan sums, SumSounds sounds, Color cover) where T : MO671_BaseShareData, new()
    {
        var game = Begin<T>(cover, SecondsToHint).Share;
        (game.dataManager, game.sounds, game.recordsStory) = (sums, sounds, true);
        game.panelRoom = Rect.Around(new(MiddleOfSums, 30), new(1040, 740));
        game.successParticle = game.board.Effect(Particles.Burst);
        game.successParticle.Node.IsSwitchedOn = false;
        game.keyPad = FennikMathKeypad.Add(game.board, new(0, KeypadY), cover, rows: 1, size: 1);
        game.keyPad.hintSize = 1.1f;
        game.topUI = FennikMathTopUI.Add(game.board, new(MiddleOfSums, MarksY));
        (game.topUI.mostWidth, game.topUI.startTrail) = (1040, new(MiddleOfSums, 60));
        return game;
    }
}
