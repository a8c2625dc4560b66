/*
 * Holds drawn sheets before a simulated camera and checks what the paper reader makes of the
 * photos, and when it hands over to the board. The constructor sets up the camera and a bare stage
 * with the reader on it. A test then sets _sheet, calls Ask, lets time pass, and goes on with
 * Photograph and taps on the reader's buttons. Results are read from the stage's counts and from
 * which nodes are active.
 */
using Tovana.Modules.PaperReading;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Numbers that are shown to a camera on a sheet, or written on a board by whoever has none.</summary>
public sealed class PaperReaderTests : PlayedStage
{
    private const float Reading = 9;

    private readonly PaperReader _reader;
    private readonly ReadingStage _stage;
    private string _sheet = "14";

    public PaperReaderTests()
    {
        SceneBasics.Add();
        // The sheet is drawn from _sheet when a picture is asked for, so a test can exchange the
        // sheet between two photos without touching the camera.
        Game.Services.Set<IWebcamInput>(new SeenPicture(_ => Picture.Draw($"sheet with {_sheet}", 640, 480, p =>
        {
            p.Fill(Craft.Box(0, 0, 640, 480), Color.Rgb(0x7090A0));
            p.Fill(Craft.Box(-60, 0, 330, 260), Color.White);
            p.Text(_sheet, Rect.Around(new(-60, 0), new(280, 220)), new TextStyle { Size = 170, Color = Colors.Ink });
        }).ToTexture()));
        // The reader has to be added while the stage is being built, so it is handed out through a
        // field of the stage.
        _stage = Begin<ReadingStage>(static stage => stage.reader = stage.Node.PaperReader(default));
        _reader = _stage.reader;
    }

    [Fact]
    public void TheWholeNumberInThePhotoIsTheAnswer()
    {
        var asked = _reader.Ask(4, "");
        Step(Reading);
        Photograph();
        Tap(_reader.paperCamera.doneButton);
        // The photo shows 14 and the answer is 4. Finding a 4 somewhere in it is not enough: this
        // counts as a miss, and the sheet stays up for another try.
        Assert.Equal((1, true), (_stage.Misses, _reader.paperCamera.sheet.IsActive));
        _sheet = "4";
        Tap(_reader.paperCamera.againButton);
        Photograph();
        Tap(_reader.paperCamera.doneButton);
        Step(Reading);
        Assert.Equal((true, 1, false), (asked.IsCompletedSuccessfully, _stage.StageResult!.correctCount.Value, _reader.Node.IsActive));
        // It comes up empty for the next question.
        Assert.False(_reader.paperCamera.sheet.IsSwitchedOn);
    }

    /// <summary>In print both look much alike.</summary>
    [Fact]
    public void APrintedOneIsNoSeven()
    {
        _sheet = "1";
        var asked = _reader.Ask(1, "");
        Step(Reading);
        Photograph();
        Tap(_reader.paperCamera.doneButton);
        Step(Reading);
        Assert.Equal((true, 0), (asked.IsCompletedSuccessfully, _stage.Misses));
    }

    [Fact]
    public void TwoLinesForTwoThingsAreNoEleven()
    {
        _sheet = "| |";
        _reader.Ask(2, "").Forget();
        Step(Reading);
        Photograph();
        Tap(_reader.paperCamera.doneButton);
        Step(Reading);
        // Read as 11, the two lines would be a miss against the answer 2. Instead nothing is
        // counted, the photo stays, and the child can go on.
        Assert.Equal((0, true, true), (_stage.Misses, _stage.Interact!.CanInteract, _reader.paperCamera.HasPhoto));
    }

    /// <summary>Nothing to read is no mistake, and whoever likes the board better keeps it.</summary>
    [Fact]
    public void TheBoardIsThereForWhomTheCameraDoesNotHelp()
    {
        _sheet = "";
        _reader.Ask(4, "").Forget();
        Step(Reading);
        Photograph();
        // Without a number in the photo there is nothing to confirm, so the done button stays away
        // and no miss can come of it.
        Assert.Equal((0, false), (_stage.Misses, _reader.paperCamera.doneButton.IsActive));
        Tap(_reader.paperCamera.pencilButton);
        Assert.True(_reader.pad.Node.IsActive);
        Tap(_reader.pad.inputKeyPadButton);
        Tap(_reader.pad.keypad.KeyOf('4'));
        Step(2 * Reading);
        Assert.False(_reader.pad.IsKeypad);
        _reader.Ask(5, "").Forget();
        Step(Reading);
        // The next question opens on the board at once, because the child changed over to it
        // during the last one; the camera button still leads back.
        Assert.Equal((true, true, false), (_reader.pad.Node.IsActive, _reader.cameraButton.IsActive, _reader.paperCamera.Node.IsActive));
    }

    [Fact]
    public void APhotoThatNobodyReadsHoldsNobodyUp()
    {
        _reader.Ask(4, "").Forget();
        Step(Reading);
        Game.Services.Get<HostScript>().NextWriting = static () => throw new InvalidOperationException("the reader is broken");
        Photograph();
        Step(30);
        Assert.Equal((true, true), (_stage.Interact!.CanInteract, _reader.paperCamera.againButton.IsActive));
        // The exception was thrown on purpose, so it must not stay among the failures.
        Failures.Clear();
    }

    /// <summary>And not to whoever only takes a better photo after that.</summary>
    [Fact]
    public void AfterThreePhotosInVainTheBoardIsOffered()
    {
        SoundSheet.Parse($"""
            Task  narrator  Which number is it?
            {PaperReader_SoundKey.UsePencil}  robot  Touch the pencil!
            """).AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        var offers = 0;
        // Counting starts before the question is asked, so an offer that came too early would be
        // counted as well.
        Game.Sound.Started += sound => offers += sound.Clip.Name == "Touch the pencil!" ? 1 : 0;
        _stage.GiveTask("Task");
        _sheet = "";
        _reader.Ask(4, "Task").Forget();
        Step(Reading);
        // Each entry is the sheet for the photo after the current one. The five photos therefore
        // show "", "", "", "4" and "4": the third one in vain brings the offer, and the two
        // readable ones must not repeat it.
        foreach (var next in new[] { "", "", "4", "4", "4" })
        {
            Photograph();
            _sheet = next;
            Tap(_reader.paperCamera.againButton);
            Step(Reading);
        }
        Assert.Equal(1, offers);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void WhenTheCameraIsGoneTheBoardComes(bool hasSheet)
    {
        _sheet = hasSheet ? "14" : "";
        _reader.Ask(4, "").Forget();
        Step(Reading);
        // The camera still works while the question is put and is gone from here on. The board
        // then has to come without a button that leads back to the camera.
        Game.Services.Set<IWebcamInput>(new NoCamera());
        Photograph();
        Tap(_reader.paperCamera.againButton);
        Step(Reading);
        Assert.Equal((true, false, false, true), (_reader.pad.Node.IsActive, _reader.paperCamera.Node.IsActive, _reader.cameraButton.IsActive, _stage.Interact!.CanInteract));
    }

    /// <summary>Whoever knows how needn't listen, and whoever has forgotten asks again.</summary>
    [Fact]
    public void HowToShowASheetIsToldUntilItIsClosed()
    {
        _reader.Ask(4, "").Forget();
        // Much shorter than Reading, to look at the help soon after it has opened.
        Step(2);
        var (camera, help) = (_reader.paperCamera, _reader.paperCamera.help);
        Assert.Equal((true, false), (help.IsOpen, camera.shutterButton.IsActive));
        Tap(help.CloseButton);
        Assert.Equal((false, true), (help.IsOpen, camera.shutterButton.IsActive));
        Tap(camera.helpButton);
        // Help that was asked for doesn't close by itself, even after 27 seconds.
        Step(3 * Reading);
        Assert.Equal((true, false), (help.IsOpen, camera.shutterButton.IsActive));
        _stage.CloseTurn();
        Step(1);
        Assert.False(help.IsOpen);
    }

    private void Photograph()
    {
        // The shutter is not active while the help is open, so a tap on it would come to nothing.
        if (_reader.paperCamera.help.IsOpen)
            Tap(_reader.paperCamera.help.CloseButton);
        Tap(_reader.paperCamera.shutterButton);
        Step(Reading);
    }

    private void Tap(Node button)
    {
        Tap(Game.Screen.MainCamera!.WorldToScreen(button.Position));
        Step(1);
    }

    private sealed class NoCamera : IWebcamInput
    {
        public IReadOnlyList<WebcamDevice> Devices => [];

        public bool Start(string device, int width, int height, int picturesPerSecond) => false;

        public Texture? Read() => null;

        public void Stop() { }
    }

    private sealed class ReadingStage : StageBase
    {
        public PaperReader reader = null!;
    }
}
