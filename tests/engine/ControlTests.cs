/*
 * Plays fingers and keys through Game.Input and checks what buttons, text fields, toggles, sliders
 * and dropdowns do with them. The constructor builds the camera, the event system and the canvas
 * that the tests put their controls on. Input is handled as frames pass, so each touch or typed
 * text is followed by a step or a run before anything is compared. The lists called told collect
 * what Changes reports, which shows both missing and needless messages. Points on the screen count
 * from the lower left, with the middle at (960, 540).
 */
using R3;

namespace Tovana.Engine.Tests;

public sealed class ControlTests : GameTests
{
    private readonly Canvas _canvas;

    /// <summary>
    /// xUnit makes a new object of the class for each test, so no test finds the controls of
    /// another.
    /// </summary>
    public ControlTests()
    {
        new Node("camera") { Tag = Camera.MainTag }.Add<Camera>();
        new Node("events").Add<EventSystem>();
        _canvas = UiNodes.Canvas("canvas");
    }

    [Fact]
    public void AButtonAnswersToAFingerAndSleepsWhenItsGroupSaysSo()
    {
        var clicks = 0;
        // The panel sits 100 to the right of the middle, which is why the tap goes to 1060.
        var panel = _canvas.Panel(Color.White).Place(Corner.Middle, new Vector2(100, 0), new Vector2(200, 100));
        panel.Button(() => clicks++);
        Tap(new Vector2(1060, 540));
        Assert.Equal(1, clicks);
        var group = _canvas.Node.Add<CanvasGroup>(group => group.Interactable = false);
        Tap(new Vector2(1060, 540));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void AButtonGivesWayUnderAFingerWhateverElseMovesIt()
    {
        // Two things scale the button at once: an animation from a half to full size, and the
        // finger that holds it down.
        var button = _canvas.Panel(Color.White).Place(Corner.Middle, size: new(200, 200)).Button();
        button.Node.LocalScale = new(0.5f);
        button.Node.ScaleTo(1, 0.1f);
        Game.Input.Press(Input.Mouse, new(960, 540));
        Run(0.3f);
        // At full size the white reaches 100 from the middle. While the button is held it covers
        // 89 but not 98, although the animation has long ended at 1. After the release 98 is white
        // again.
        Assert.Equal((1, 0), (RedAt(89), RedAt(98)));
        Game.Input.Release(Input.Mouse, new(960, 540));
        Run(0.5f);
        Assert.Equal(1, RedAt(98));

        float RedAt(int x) => Game.Screen.TakePicture().GetPixel(960 + x, 540).R;
    }

    [Fact]
    public void AFieldTakesWholeLettersFromTheKeyboardWhileItIsSelected()
    {
        var field = _canvas.TextField(Color.Black, "Mi");
        var told = new List<string>();
        field.Changes.Subscribe(told.Add);
        // The field is not selected yet, so these letters must be lost.
        Type("no");
        Tap(new Vector2(960, 540));
        Assert.True(Game.Input.IsTypingAwaited);
        Type("na");
        // Four backspaces empty "Mina" and the fifth finds nothing to take. The angle brackets are
        // dropped, e and its first accent become one character, and the x goes again. All this is
        // told once, as one change.
        Type("\b\b\b\b\b<b>e\u0301\u0302x\b");
        Game.Input.Compose("ㅎ");
        Run(0.1f);
        // A letter still being put together shows in the line but is not part of Text.
        Assert.Equal(("bé\u0302", "bé\u0302ㅎ"), (field.Text, field.Line.Text));
        Game.Input.Compose("");
        Type("한 a b c d e f g");
        // The text ends after twelve letters as a reader counts them: é with its second accent is
        // one of them, though it takes two characters.
        Assert.Equal("bé\u0302한 a b c d ", field.Text);
        Tap(new Vector2(100, 100));
        Type("x");
        Assert.Equal(["Mina", "bé\u0302", "bé\u0302한 a b c d "], told);

        void Type(string letters)
        {
            Game.Input.Type(letters);
            Run(0.1f);
        }
    }

    [Fact]
    public void ALetterThatIsStillBeingPutTogetherCountsWhenTheFieldIsLeft()
    {
        var field = _canvas.TextField(Color.Black, "민");
        var save = "";
        _canvas.Panel(Color.White).Place(Corner.Top).Button(() => save = field.Text);
        Tap(new Vector2(960, 540));
        Game.Input.Compose("수");
        Run(0.1f);
        // Touching the button takes the selection from the field. The unfinished letter must be in
        // Text before the click runs, or save would lack it.
        Tap(new Vector2(960, 1070));
        Assert.Equal("민수", save);

        Tap(new Vector2(960, 540));
        // Selected again, the field must not show the finished letter a second time.
        Assert.Equal("민수", field.Line.Text);
    }

    [Fact]
    public void SwitchingOneToggleOnSwitchesTheOtherOffAndBothTell()
    {
        var group = _canvas.Node.Add<ToggleGroup>();
        var told = new List<string>();
        var toggles = new[] { "a", "b" }.Select(name =>
        {
            var toggle = _canvas.Panel(Color.White, name: name).Node.Add<Toggle>(toggle => toggle.Group = group);
            toggle.Changes.Subscribe(isOn => told.Add($"{name} {isOn}"));
            return toggle;
        }).ToArray();
        toggles[0].IsOn = true;
        toggles[1].IsOn = true;
        // A group without AllowsNone keeps its last toggle on, so this changes nothing and tells
        // nothing.
        toggles[1].IsOn = false;
        // Switching silently also switches the other one off silently, so the list stays at three
        // lines.
        toggles[0].SetSilently(true);
        Assert.Equal(["a True", "a False", "b True"], told);
        Assert.Same(toggles[0], group.Current);
    }

    [Fact]
    public void TheLastToggleOfAGroupStaysOnAndCopiesBelongToTheGroupToo()
    {
        var group = _canvas.Node.Add<ToggleGroup>();
        var toggle = _canvas.Toggle(Color.Black, isOn: true);
        toggle.Group = group;
        toggle.SetSilently(false);
        Assert.True(toggle.IsOn);
        // The copy is on like its model and joins the same group, so it takes over and the first
        // toggle goes off.
        var copy = toggle.Copy(_canvas.Node);
        Assert.Equal((false, copy), (toggle.IsOn, group.Current));
        group.AllowsNone = true;
        copy.IsOn = false;
        Assert.Null(group.Current);
    }

    [Fact]
    public void ASliderFollowsTheFingerFromTheFirstTouchOnAndTellsAlsoWhatCodeSets()
    {
        var told = new List<float>();
        var slider = _canvas.Slider(Color.Black).Place(Corner.Middle, size: new(400, 80));
        slider.Changes.Subscribe(told.Add);
        var way = slider.Handle!.Node.Parent!.Rect!.Size.X;
        Game.Step();
        // The press alone already sets 0.5, before any movement.
        Game.Input.Press(Input.Mouse, new(960, 540));
        Game.Step();
        // A quarter of the handle's way adds 0.25. The finger is now 60 above the middle, outside
        // the slider's half height of 40, and is still followed.
        Game.Input.Move(Input.Mouse, new(960 + (way / 4), 600));
        Game.Step();
        Game.Input.Release(Input.Mouse, new(960 + (way / 4), 600));
        Game.Step();
        slider.Value = 0.25f;
        slider.SetSilently(0.5f);
        Assert.Equal([0.5f, 0.75f, 0.25f], told);
        Assert.Equal(0, slider.Handle.Node.LocalPosition.X);
    }

    [Fact]
    public void ADropdownTakesTheTouchedEntryAndATouchElsewhereChangesNothing()
    {
        var told = new List<int>();
        var dropdown = _canvas.Dropdown(Color.Black, ["one", "two", "three"]).Place(Corner.Middle, size: new(400, 88));
        dropdown.Changes.Subscribe(told.Add);
        Game.Step();
        Tap(new(960, 540));
        // Positions of entries count from the middle of the screen, so 960 and 540 are added for
        // the tap.
        var second = dropdown.Entries[1].Position;
        Tap(new(960 + second.X, 540 + second.Y));
        Assert.Equal((1, false), (dropdown.Value, dropdown.IsListOpen));

        Tap(new(960, 540));
        Assert.True(dropdown.IsListOpen);
        // This closes the list and leaves the value alone, so told gets no entry for it.
        Tap(new(300, 200));
        Assert.False(dropdown.IsListOpen);
        dropdown.Value = -1;
        Assert.Equal([1, -1], told);

        dropdown.SetSilently(2);
        // The chosen index 2 no longer exists and falls back to the last option, 1.
        dropdown.Options = ["one", "two"];
        Assert.Equal(1, dropdown.Value);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(6)]
    [InlineData(13)]
    public void ALongListShowsTheChosenEntryAndThatThereAreMore(int chosen)
    {
        var dropdown = _canvas.Dropdown(Color.Black, Enumerable.Range(0, 14).Select(static i => $"{i}"), chosen).Place(Corner.Middle, size: new(400, 88));
        Game.Step();
        Tap(new(960, 540));
        var (low, high) = (dropdown.List.Rect!.WorldCorners[0].Y, dropdown.List.Rect!.WorldCorners[2].Y);
        // The list shows only a part of the 14 entries, so it has to scroll for late ones. A
        // margin of 30 to both edges means the chosen entry is not cut.
        Assert.InRange(dropdown.Entries[chosen].Position.Y, low + 30, high - 30);
        // An edge goes right through the text of one.
        Assert.Contains(dropdown.Entries, entry => MathF.Min(MathF.Abs(entry.Position.Y - low), MathF.Abs(entry.Position.Y - high)) < 16);
    }

    private void Tap(Vector2 point)
    {
        // The tap needs frames to finish, so it is started without waiting and Run plays it to its
        // end.
        Game.Input.Tap(point).Forget();
        Run(0.2f);
    }
}
