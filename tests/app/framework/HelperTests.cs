/*
 * Checks helpers for rounding, permutations, Korean names and angles by plain calls with exact
 * results. The last test needs a game and builds its own, with camera, events and one card,
 * because this class has no running game to start from.
 */
using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Common.Script.Utils;
using Tovana.Common.Utils;

namespace Tovana.App.Tests.Framework;

public sealed class HelperTests
{
    /// <summary>
    /// In each row the ceiling is the truncated number plus one step, also for exact steps: 2 gives
    /// 2 and 3, -2 gives -3 and -2. Halves are rounded up, so -2.5 becomes -2.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 1, 3, 3, 2), InlineData(-2.5f, 1, -2, -2, -3), InlineData(2, 1, 2, 3, 2), InlineData(-2, 1, -2, -2, -3), InlineData(7, 5, 5, 10, 5)]
    public void NumbersComeToAStep(float f, float dist, float round, float ceiling, float truncated) =>
        Assert.Equal((round, ceiling, truncated), (f.ExRound(dist), f.ExCeiling(dist), f.ExTruncate(dist)));

    [Fact]
    public void EveryOrderComesOnce()
    {
        var orders = new[] { 1, 2, 3 }.NextPermutation().Select(order => string.Concat(order)).ToArray();
        // The sequence matters too: it begins with the given order, and each one follows from the
        // last by swapping two numbers.
        Assert.Equal(["123", "213", "312", "132", "231", "321"], orders);
    }

    /// <summary>
    /// A name ending in a consonant, as 민준 does, takes the first ending, and one ending in a vowel
    /// the second. So do names in other letters and the empty one.
    /// </summary>
    [Theory]
    [InlineData("민준", "민준아"), InlineData("지수", "지수야"), InlineData("Mina", "Mina야"), InlineData("", "야")]
    public void ChildrenAreCalledByTheirNames(string name, string called) => Assert.Equal(called, Util.String.GetAppellationName(name, "아", "야"));

    /// <summary>
    /// Counted against the clock from the right, and never negative: down to the right is 315, not
    /// -45.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 90), InlineData(-1, 0, 180), InlineData(1, -1, 315), InlineData(0, 0, 0)]
    public void Angles(float x, float y, float degrees) => Assert.Equal(degrees, MathUtils.GetAngle360(Vector2.Zero, new Vector2(x, y)), 0.01f);

    [Fact]
    public void ASecondFingerCannotTakeOverADraggedThing()
    {
        using var game = new Game();
        using var here = game.Enter();
        new Node("camera").Add<Camera>().Node.Add<ColliderCaster>();
        new Node("events").Add<EventSystem>();
        var card = new Node("card");
        card.Add<SpriteRenderer>(renderer => renderer.Sprite = SampleLecture.Card);
        var drag = card.Add<DragObject>();
        var ends = 0;
        drag.OnEndDragEvent += (_, _) => ends++;
        game.Step();

        game.Input.Press(0, new Vector2(960, 540));
        // The second finger comes down on the same card and then pulls downwards, so any influence
        // of it would show in y.
        game.Input.Press(1, new Vector2(980, 540));
        for (var i = 1; i <= 10; i++)
        {
            game.Input.Move(0, new Vector2(960 + (i * 30), 540));
            game.Input.Move(1, new Vector2(980, 540 - (i * 30)));
            game.Step();
        }
        Assert.InRange(card.Position.X, 250, 300);
        Assert.Equal(0, card.Position.Y);

        // Switched off in mid-drag, the card must end its drag once, and the release that follows
        // must not end it again.
        card.IsSwitchedOn = false;
        game.Input.Release(0, new Vector2(1260, 540));
        game.Step();
        Assert.Equal((1, false), (ends, drag.IsDragging));
    }
}
