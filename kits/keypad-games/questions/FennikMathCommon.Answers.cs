using System.Globalization;

namespace Tovana.Contents.Math.Fennik;

/// <content>What is shown of an answer, and how it ends.</content>
public abstract partial class FennikMathCommon
{
    /// <summary>Answers whoever touches a number that isn't asked for.</summary>
    private Node Cover(NumberBox number, string whyNot)
    {
        var glass = NumberGlass.Over(number);
        var touch = glass.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => _game.IsOpen;
        touch.OnClick += (_, _) =>
        {
            SoundLoader.PlayFromKey(KeypadGameSound.mo503_03_touch);
            SoundLoader.PlayFromKeyIfNotSaying(whyNot);
        };
        return glass;
    }

    /// <summary>Marks the numbers that it is about now, and no others.</summary>
    private void Mark(IReadOnlyList<NumberBox> meant)
    {
        foreach (var number in Node.FindAll<NumberBox>(Among.All).Where(static number => number.Look == TileLook.Marked).Except(meant))
            number.Show(TileLook.Plain);
        foreach (var number in meant)
            number.Show(TileLook.Marked);
    }

    /// <summary>The numbers that lead to what is asked swell one after the other, until the child has answered.</summary>
    private async Task Name(IReadOnlyList<NumberBox> meant)
    {
        var question = _question;
        foreach (var number in meant)
        {
            if (_question != question)
                return;
            number.Node.Pulse(MarkedSize, NameSeconds);
            await Pause(NameSeconds);
        }
    }

    /// <param name="way">What leads to the number: "8 = 1 + 7". Nobody reads it later, as the sum is.</param>
    private async Task Reveal(NumberBox number, string right, int digit, string typed, bool isResult, string way)
    {
        var isRight = typed == right;
        var told = Task.CompletedTask;
        _game.Count(isRight);
        gameCharacterAnimator?.State.PlayOnce(Game.Random.Pick(isRight ? s_glad : s_sorry));
        if (isRight)
        {
            SoundLoader.PlayFromKey(KeypadGameSound.mn412_step_clear__2_2);
            SoundLoader.PlayFromKey(KeypadGameSound.d0262_04_smalldown);
            _correctEffect.PlayOnce(number.Node.Position);
        }
        else
        {
            WrongCount++;
            _isClear &= !isResult;
            SoundLoader.PlayFromKey(KeypadGameSound.c0361_12_blockfail);
            // In a quiz this is heard when one loses ground.
            if (!_game.IsQuiz)
                SoundLoader.PlayFromKey(KeypadGameSound.mn443_turtle_3);
            foreach (var tile in number.Numbers)
                tile.ShowWrong();
            await number.Node.ShakePlace(s_shake, count: 20).Finished(Lifetime.Token);
            told = WhyOf(number, right) is { Length: > 0 } why ? Pause(SoundLoader.PlayFromKey(why))
                : (ReasonFor(typed) ?? CountingWay.For(way, typed)) is { } reason ? _game.Tell(WithResult(reason, way, right))
                : way.Length > 0 ? _game.Tell(Formula.Sentence(way)) : _game.Correct(typed, right);
            await Pause(secondsOfWrong);
            SoundLoader.PlayFromKey(KeypadGameSound.mn640_04_successtouch);
        }
        number.Write(right, digit);
        number.Show(TileLook.Marked);
        number.Node.Pulse(FoundSize);
        await (isRight ? Pause(SecondsToSee) : told);
    }

    /// <summary>Some reasons end with the right number. After all others the child hears what makes it, if that isn't the sum which is read next anyway.</summary>
    private static string WithResult(string reason, string way, string right) =>
        way.Length == 0 || reason.EndsWith($" {NumberWords.Of(int.Parse(right, CultureInfo.InvariantCulture))}!", StringComparison.Ordinal) ? reason : $"{reason} {Formula.Sentence(way)}";

    /// <summary>The sum comes back to its place, and is read as a whole.</summary>
    private async Task Close()
    {
        Mark([]);
        Board!.MoveLocalTo(restPlace, MoveSeconds);
        if (_isClear)
            await _game.Praise();
        foreach (var number in Parts)
            number.Pulse(MarkedSize);
        await Pause(MathF.Max(SecondsToSee, SoundLoader.PlayFromKey(Sum)));
        if (!_isClear && !_game.EndsWith(false))
            await Pause(SoundLoader.PlayFromKey(_game.WordToNext));
    }
}
