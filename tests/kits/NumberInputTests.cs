using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.NumberInput;

namespace Tovana.Kits.Tests;

/// <summary>Numbers that a child types.</summary>
public sealed class NumberInputTests : RunningApp
{
    private readonly PlavoDigitInputController _input;
    private readonly List<EResult> _results = [];

    public NumberInputTests()
    {
        SceneBasics.Add();
        var scene = new Node("scene");
        _input = scene.Add<PlavoDigitInputController>(input =>
            (input.inputField, input.numberSelector) = (PlavoDigitInputField.Add(scene, new(-400, 0)), PlavoNumberSelector.Add(scene, new(400, 0))));
        _input.Answered += _results.Add;
        Step(0.1f);
    }

    [Theory]
    [InlineData(25, "25!", "Correct")]
    [InlineData(25, "2!5!", "Correct")]
    [InlineData(25, "2!2!", "Incorrect")]
    [InlineData(10, "05!", "Incorrect")]
    [InlineData(700, "900!", "Incorrect")] // no double tap
    [InlineData(25, "257!", "Correct")]
    [InlineData(25, "<24<5!", "Correct")]
    [InlineData(7, "0!<7!", "Incorrect Correct")]
    [InlineData(7, "37!<7!", "Incorrect Correct")] // a single box is full, too
    public void OnlyAFullNumberIsJudged(int asked, string keys, string results)
    {
        _input.SetUp(asked);
        Press(keys);
        Assert.Equal(results, string.Join(' ', _results));
    }

    [Theory]
    [InlineData("25", "Correct")]
    [InlineData("25!", "Correct")]
    [InlineData("24<", "")]
    [InlineData("24<5", "Correct")]
    public void ANumberCanBeJudgedByItself(string keys, string results)
    {
        _input.judgesAfter = 0.5f;
        _input.SetUp(25);
        Press(keys);
        Assert.Equal(keys.EndsWith('!'), _results.Count > 0);
        Step(1);
        Assert.Equal(results, string.Join(' ', _results));
    }

    [Theory]
    [InlineData("25", EResult.Correct)]
    [InlineData("24", EResult.Incorrect)]
    [InlineData("2", EResult.Incorrect)]
    [InlineData("257", EResult.Incorrect)]
    [InlineData("", EResult.Incorrect)]
    public void ANumberThatWasWrittenIsJudgedAtOnce(string written, EResult result)
    {
        _input.SetUp(25);
        Press(EButtonType.No9);
        _input.Enter(written);
        Assert.Equal([result], _results);
    }

    [Fact]
    public void TheAnswerIsShownUntilTheChildTypesAndTheKeysLeadToIt()
    {
        _input.SetUp(304);
        Press(EButtonType.No9);
        _input.PlayHint().Forget();
        Step(0.5f);
        Assert.Equal("304", Shown());
        Step(0.8f);
        Assert.Equal("", Shown());
        Press(EButtonType.No5);
        Assert.Equal("5?", Shown());
        for (var i = 0; i < 5; i++)
            Press(Assert.IsType<Move.Tap>(Assert.Single(((IKnowsNextMoves)_input).NextMoves())).Thing);
        Assert.Equal([EResult.Correct], _results);
    }

    private string Shown() => string.Concat(_input.inputField.Node.FindAll<TextRenderer>().Select(static box => box.Text));

    private void Press(string keys)
    {
        foreach (var key in keys)
            Press(key switch { '<' => EButtonType.Erase, '!' => EButtonType.Confirm, _ => (EButtonType)(key - '0') });
    }

    private void Press(EButtonType key) => Press(_input.numberSelector.GetButton(key));

    private void Press(Node key) => Tap(Middle + new Vector2(key.Position.X, key.Position.Y));
}
