using Tovana.Contents.Math.Fennik;
using Tovana.Modules.Common.Plavo.NumberInput;

namespace Tovana.Kits.Tests;

/// <summary>The keypad of the games with sums.</summary>
public sealed class KeypadTests : RunningApp
{
    [Theory]
    [InlineData("6", "36!", "3")]
    [InlineData("6", "3<6!", "6")]
    [InlineData("7", "72!", "7")] // typed on behind the right one
    [InlineData("11", "1!", "")] // one more is missing
    [InlineData("11", "131!", "13")]
    public void TheTickJudgesWhatIsSeen(string right, string keys, string judged)
    {
        SceneBasics.Add();
        var keypad = FennikMathKeypad.Add(new Node("scene"), default);
        keypad.Node.LocalPosition = default;
        var buttons = keypad.Node.FindAll<PlavoNumberSelector>(Among.All).Single();
        var seen = "";
        var typing = keypad.Read(right.Length, typed => typed == right, typed => seen = typed);
        foreach (var key in keys)
        {
            var button = buttons.GetButton(key switch { '<' => EButtonType.Erase, '!' => EButtonType.Confirm, _ => (EButtonType)(key - '0') });
            Tap(Middle + new Vector2(button.Position.X, button.Position.Y));
        }
        Step(0.1f);
        Assert.Equal(judged.Length > 0, typing.IsCompleted);
        if (judged.Length > 0)
            Assert.Equal(judged, seen);
    }
}
