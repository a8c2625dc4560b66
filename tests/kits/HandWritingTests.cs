using Tovana.Modules.HandWriting;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Numbers and signs that children write or enter on keys.</summary>
public sealed class HandWritingTests : RunningApp
{
    private readonly HandWrite _pad;
    private readonly StageBase _stage;
    private readonly ShareData _share;
    private int _wrong;

    public HandWritingTests()
    {
        SceneBasics.Add();
        _share = new Node("lecture").Add<ShareData>();
        _share.Initialize();
        _stage = new Node("stage", _share.Node).Add<StageBase>();
        _pad = _stage.Node.HandWrite(default);
        _pad.OnWrong += _ => _wrong++;
        _stage.Initialize("", _share);
        _share.currentStageData = _stage;
        _stage.StartStage(null);
        Step(0.1f);
    }

    [Theory]
    [InlineData("16", "17")]
    [InlineData("<", ">")]
    public void WhatIsWrittenIsJudgedWhenTheChildSaysSo(string answer, string other)
    {
        var asked = _pad.Ask(answer);
        Write(other);
        Assert.Equal((0, true), (_wrong, _pad.write.IsWrite));
        Tap(_pad.successButton);
        Assert.Equal((1, false, true), (_wrong, _pad.write.IsWrite, _stage.Interact!.CanInteract));
        // An empty pad and a scribble are wrong answers, too.
        Tap(_pad.successButton);
        Scribble();
        Tap(_pad.successButton);
        Assert.Equal((3, 3, false), (_wrong, _stage.StageResult!.wrongCount.Value, asked.IsCompleted));
        Write(answer);
        Tap(_pad.successButton);
        Assert.Equal((true, 1, false), (asked.IsCompletedSuccessfully, _stage.StageResult.correctCount.Value, _stage.Interact.CanInteract));
    }

    /// <summary>Whoever makes a line or a ring for each thing, or writes down the whole counting, is told to write a number. Rings can't be read as one.</summary>
    [Theory]
    [InlineData("2", "11", true)]
    [InlineData("4", "1111", true)]
    [InlineData("3", "000", true)]
    [InlineData("3", "123", true)]
    [InlineData("12", "11", false)]
    public void MarksOfCountingHaveAReasonOfTheirOwn(string answer, string written, bool isWriting)
    {
        _pad.Ask(answer).Forget();
        Write(written);
        Tap(_pad.successButton);
        Assert.Equal((1, isWriting), (_wrong, _pad.IsUnread));
    }

    [Fact]
    public void ADigitThatStandsOnItsHeadIsWrongAndCanBeTraced()
    {
        _pad.Ask("16").Forget();
        Write("19");
        Tap(_pad.successButton);
        Step(1);
        Assert.Equal((1, true), (_wrong, _pad.write.number.Node.IsSwitchedOn));
    }

    /// <summary>It is too crooked to be read where nobody waits for a nine.</summary>
    [Fact]
    public void AlsoAShakyDigitOnItsHeadCanBeTraced()
    {
        _pad.Ask("6").Forget();
        Draw([.. new Vector2[] { new(17, 34), new(-8, 75), new(-65, 70), new(-61, 25), new(-53, -20), new(-8, 11), new(13, 42), new(18, 72), new(19, -25), new(1, -100) }.Select(static point => Middle + new Vector2(0, 85) + (point * 1.7f))]);
        Assert.Equal("", _pad.write.Read(isSign: false));
        Tap(_pad.successButton);
        Step(1);
        Assert.Equal((1, true), (_wrong, _pad.write.number.Node.IsSwitchedOn));
    }

    [Fact]
    public void KeysAreJudgedWhenAsManyAreEnteredAsTheAnswerHas()
    {
        var asked = _pad.Ask("10");
        Tap(_pad.inputKeyPadButton);
        foreach (var (key, wrong) in new[] { ('1', 0), ('1', 1), ('0', 1), ('1', 2), ('1', 2) })
        {
            Tap(_pad.keypad.KeyOf(key));
            Assert.Equal(wrong, _wrong);
        }
        // There and back, and the entry is empty.
        Tap(_pad.inputWriteButton);
        Tap(_pad.inputKeyPadButton);
        Tap(_pad.keypad.KeyOf('1'));
        Tap(_pad.keypad.KeyOf('0'));
        Assert.Equal((2, true), (_wrong, asked.IsCompletedSuccessfully));
    }

    [Fact]
    public void EveryThirdMistakeBringsOtherHelp()
    {
        var helped = 0;
        _pad.firstHelp = () =>
        {
            helped++;
            return Task.CompletedTask;
        };
        _ = _pad.Ask("7");
        var seen = new List<string>();
        for (var i = 1; i <= 15; i++)
        {
            Write("4");
            Tap(_pad.successButton);
            // First there is time for the reason.
            Step(0.6f);
            if (i % 3 == 0)
                seen.Add($"{helped} {_pad.write.number.Node.IsSwitchedOn} {_share.HandGuide!.Node.IsActive}");
        }
        Assert.Equal(["1 False False", "1 True False", "1 True True", "2 True False", "2 True True"], seen);
    }

    private void Write(string text)
    {
        foreach (var stroke in DigitStrokes.Of(text, Rect.Around(Middle + new Vector2(0, 85), new(400, 270))))
            Draw([.. stroke]);
    }

    private void Scribble() => Draw([.. Enumerable.Range(0, 14).Select(static i => Middle + new Vector2((i * 16) - 110, i % 2 == 0 ? 20 : 170))]);

    private void Draw(Vector2[] way)
    {
        Game.Input.Draw(way, 25).Forget();
        Step(3);
    }

    private void Tap(Node button)
    {
        Tap(Game.Screen.MainCamera!.WorldToScreen(button.Position));
        Step(0.6f);
    }
}
