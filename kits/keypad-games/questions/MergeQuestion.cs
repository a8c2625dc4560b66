namespace Tovana.Contents.Math.Fennik;

/// <summary>Three numbers: the first two become one, and then it is a sum like any other.</summary>
public abstract class MergeQuestion(string sign) : LineQuestion(sign)
{
    private TrovikNumberMergeBranch _merged = null!;

    protected override IEnumerable<string> Steps(MathQuestion question) =>
        [AskFor(question.First, question.Second), AskFor(Reckon(question.First, question.Second), question.Third)];

    /// <summary>Only while the first two are asked for can the answer of all three be wrong.</summary>
    protected override string? ReasonFor(string typed) => typed == $"{Reckon(Reckon(Numbers.First, Numbers.Second), Numbers.Third)}"
        ? $"That's the answer at the very end! First, it's just {NumberWords.Of(Numbers.First)} {(IsPlus ? "and" : "take away")} {NumberWords.Of(Numbers.Second)}."
        : null;

    /// <summary>Whoever types the two digits of the whole answer adds all three.</summary>
    protected override string JustOne(NumberBox number) => number == _merged ? KeypadGameSound.OnlyFirstTwo : base.JustOne(number);

    protected override void Lay()
    {
        _merged = Formula.Merge(0, $"{Reckon(Numbers.First, Numbers.Second)}");
        (_merged.showNarration, _merged.moveSeconds) = (KeypadGameSound.mo503_03_touch, 1);
    }

    protected override async Task Solve()
    {
        var (first, second, third) = (Formula.Questions[0], Formula.Questions[1], Formula.Questions[2]);
        var (ofTwo, ofRest) = Steps(Numbers).ToArray() is [var one, var other] ? (one, other) : default;
        await Tell(Question);
        await _merged.PlayFirstStep();
        // It moves up while the keypad comes.
        MakeRoom().Forget();
        await Ask(_merged, ofTwo, isResult: false, first, second);
        await _merged.Complete();
        if (Formula.Answers.Count == 1)
            await Ask(Formula.Answers[0], ofRest, isResult: true, _merged, third);
        else
            await AskTensAndOnes(ofRest, [_merged, third], [_merged, third]);
        _merged.Restore();
    }
}
