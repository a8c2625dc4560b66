using System.Text.Json;
using R3;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;
using Tovana.Modules.Common.Plavo.Lecture.Coding.PoseRecognition;
using Tovana.Modules.LiveCameraManager;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Mirrors, and whoever is recognised in them.</summary>
public sealed class CameraTests : RunningApp
{
    private readonly LiveCameraManager _mirror;

    public CameraTests()
    {
        var node = new Node("mirror");
        _mirror = node.Add<LiveCameraManager>(mirror => (mirror.displayImage, mirror.size) = (new Node("picture", node).Add<SpriteRenderer>(), new(800, 600)));
    }

    private HostScript Host => Game.Services.Get<HostScript>();

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void WithoutACameraOrLeaveToUseItTheMirrorSaysSoAndNothingWaits(bool hasCamera, bool maySee)
    {
        if (hasCamera)
            Look();
        Host.MaySee = maySee;
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        End(_mirror.Play());
        End(_mirror.Switch());
        Assert.False(_mirror.Available || _mirror.IsPlaying);
    }

    [Fact]
    public void WhatADevicesCameraSeesIsOnAllDisplaysAndIsHandedOn()
    {
        Look();
        var node = new Node("device");
        var adapter = node.Add<SampleDeviceCameraAdapter>(own => own.deviceWebCam = node.Add<DeviceWebCam>());
        var (camera, pictures) = (adapter.deviceWebCam, 0);
        SpriteRenderer[] displays = [new Node("left").Add<SpriteRenderer>(), new Node("right").Add<SpriteRenderer>()];
        foreach (var display in displays)
            camera.AddRawImageForDisplay(display, 256);
        adapter.OnTextureUpdated.Subscribe(_ => pictures++).AddTo(node);
        Host.MaySee = false;
        End(adapter.ReadyAsync());
        Assert.False(camera.PermissionState);
        Host.MaySee = true;
        End(adapter.ReadyAsync());
        Step(0.1f);
        Assert.Equal((true, false, 0), (camera.PermissionState, camera.IsPlaying, pictures));
        Assert.Null(adapter.GetTexture2DFromCamera(1));

        End(camera.PlayCamera());
        Step(0.1f);
        Assert.True(pictures > 1);
        Assert.All(displays, static display => Assert.Equal(new Vector2(512, 256), display.Sprite!.Size));
        Assert.Equal((512, 256), adapter.GetTexture2DFromCamera(0.5f) is { } half ? (half.Width, half.Height) : default);
        // Where no camera looks, the one before goes on.
        End(camera.ChangeSelectCamera(camera.CheckDeviceCamera(ECameraFacing.Back) ? ECameraFacing.Front : ECameraFacing.Back, playCamera: true));
        Assert.True(camera.IsPlaying);
        camera.StopCamera();
        Assert.False(camera.IsPlaying);
        End(camera.PermissionCheck(playCamera: true));
        Assert.True(camera.IsPlaying);
        node.Destroy();
        Step(0.1f);
    }

    /// <summary>Its picture may come late, but whoever waits for one that never comes would wait for ever.</summary>
    [Theory]
    [InlineData(2.5f, true)]
    [InlineData(3.5f, false)]
    public void ACameraThatStaysDarkCountsAsNone(float secondsToFirstPicture, bool isSeen)
    {
        Game.Services.Set<IWebcamInput>(new SlowCamera(Game.Clock.RealTime + secondsToFirstPicture));
        var frame = CameraFrame.Add(new(0, 0, 400, 300));
        End(frame.Init());
        frame.OpenVideoFrontCam();
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        var looking = _mirror.Play();
        Step(1);
        Assert.Equal((false, true), (frame.Node.IsActive, _mirror.Available));
        End(looking);
        Step(0.1f);
        Assert.Equal((isSeen, isSeen, isSeen), (frame.Node.IsActive, _mirror.Available, _mirror.IsPlaying));
    }

    [Theory]
    [InlineData(4 / 3f, 620, 280)]
    [InlineData(4 / 3f, 470, 190)]
    [InlineData(16 / 9f, 620, 280)]
    public void TheFrameOverAFilmIsSeenWholeAndLeavesTheWayOutFree(float aspect, float x, float y)
    {
        Game.Screen.FixAspect(aspect);
        var frame = CameraFrame.Add(Rect.Around(new(x, y), new(480, 360))).cameraImage.Node.Parent!;
        Step(0.1f);
        var corner = frame.Rect!.WorldCorners.Aggregate(static (a, b) => Vector3.Max(a, b));
        Assert.InRange(corner.X, 0, Game.Screen.Width);
        Assert.True(corner.X < Game.Screen.Width - 202 || corner.Y < Screen.Height - 202);
    }

    [Fact]
    public void TheMirrorCoversItsFrameAndTheFaceInItIsFollowed()
    {
        Look();
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        End(_mirror.Play());
        Assert.Equal(new(1200, 600), _mirror.displayImage.Sprite!.Size);
        Assert.Equal(-1, _mirror.displayImage.Node.LocalScale.X);

        // The picture is sent smaller than it is: what lies in its upper left corner is farther from the middle.
        var points = string.Join(',', Enumerable.Range(0, 98).Select(static i => $$"""{"x":{{(i == 32 ? 100 : 0)}},"y":0}"""));
        Host.NextFace = () => $$"""{"faceLandmarks":[{{points}}],"imageBounds":{"width":640,"height":320},"eulerAngle":{"x":0,"y":0,"z":5} }""";
        using var faces = new PlavoCamFaceRecognizer(_mirror);
        faces.StartRecognition();
        Step(0.3f);
        var face = faces.ReactiveRecentImageAnalysisData.CurrentValue!;
        Assert.Equal((new Vector2(-512, 256), 160f, -5f), (face.GetWorldPos(0), face.FaceWidth, face.Roll));
        Assert.True(face.CheckContainsRect(new(-520, 0, 1040, 260)));
        Assert.False(face.CheckContainsRect(new(-500, 0, 1040, 260)));
        foreach (var nobody in new[] { "", "no face", """{"faceLandmarks":[]}""" })
        {
            Host.NextFace = () => nobody;
            Step(0.3f);
            Assert.Null(faces.ReactiveRecentImageAnalysisData.CurrentValue);
        }
    }

    [Fact]
    public void AQuestionThatStaysOpenIsAskedAnew()
    {
        Look();
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        End(_mirror.Play());
        Host.NextFace = static () => throw new InvalidOperationException("nobody answers");
        using var faces = new PlavoCamFaceRecognizer(_mirror);
        faces.StartRecognition();
        Step(1);
        Host.NextFace = static () => JsonSerializer.Serialize(PlavoImageAnalysisData.Straight(default, 100).Face);
        Step(11);
        Assert.NotNull(faces.ReactiveRecentImageAnalysisData.CurrentValue);
        Failures.Clear();
    }

    [Theory]
    [InlineData(16, "false", true)]
    [InlineData(15, "false", false)]
    [InlineData(16, "true", false)]
    public void OnlyAWholeBodyIsAPose(int joints, string isAbnormal, bool isPose)
    {
        Look();
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        End(_mirror.Play());
        var points = string.Join(',', Enumerable.Repeat("""{"x":1.5,"y":2}""", joints));
        Host.NextPose = () => $$"""{"bodyPoints":[{{points}}],"isAbnormalPose":{{isAbnormal}},"threshold":0.5}""";
        using var poses = new PlavoPoseRecognizer(_mirror);
        poses.StartRecognition();
        Step(0.3f);
        Assert.Equal(isPose, poses.ReactiveRecentImageAnalysisData.CurrentValue is not null);
    }

    /// <summary>The child sees itself mirrored, but 14 isn't read in a mirror.</summary>
    [Fact]
    public void ANumberIsReadInThePhotoAsTheCameraSeesIt()
    {
        Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => Picture.Draw("sheet with 14", 640, 480, static p =>
        {
            p.Fill(Craft.Box(0, 0, 640, 480), Color.Rgb(0x7090A0));
            p.Fill(Craft.Box(-120, 0, 300, 240), Color.White);
            p.Text("14", Rect.Around(new(-120, 0), new(260, 200)), new TextStyle { Size = 150, Color = Colors.Ink });
        }).ToTexture()));
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        End(_mirror.Play());
        using var photo = _mirror.GetTexture2DFromCamera(1, isMirrored: false)!;
        TextImageRecognitionData? answer = null;
        APIManager.Instance.TextImageRecognition(Convert.ToBase64String(photo.ToPng()), HandwritingService.Photo).Subscribe(read => answer = read);
        Step(0.3f);
        var word = Assert.Single(answer!.corvyOcrApiResponseData!.words!);
        Assert.Equal("14", word.text);
        Assert.True(word.boundingBox is [[> 90 and < 200, > 140 and < 240], [< 310, _], [_, < 340], _]);
    }

    /// <summary>One that stays dark, since another program has it, is left again.</summary>
    [Theory]
    [InlineData(false, false, ECameraFacing.Front)]
    [InlineData(true, false, ECameraFacing.Back)]
    [InlineData(true, true, ECameraFacing.Front)]
    public void AButtonLooksThroughTheOtherCameraWhereThereIsOne(bool hasOther, bool isOtherDark, ECameraFacing facing)
    {
        Game.Services.Set<IWebcamInput>(new TwoCameras(hasOther, isOtherDark));
        var button = OtherCameraButton.Add(_mirror.Node, _mirror, default, 10);
        End(_mirror.InitializeAsync(new CameraPermissionChecker()));
        Step(0.1f);
        var look = button.Node.Children[0];
        Assert.False(look.IsActive);
        End(_mirror.Play());
        Step(0.1f);
        Assert.Equal(hasOther, look.IsActive);
        look.Get<ClickableObject>()!.OnPointerClick(new PointerEvent());
        Step(4);
        Assert.Equal((true, facing, hasOther), (_mirror.IsPlaying, _mirror.CameraFacing, look.IsActive));
    }

    private sealed class TwoCameras(bool hasOther, bool isOtherDark) : IWebcamInput
    {
        private string _device = "";

        public IReadOnlyList<WebcamDevice> Devices { get; } = hasOther ? [new("front"), new("back", IsFrontFacing: false)] : [new("front")];

        public bool Start(string device, int width, int height, int picturesPerSecond)
        {
            _device = device;
            return true;
        }

        public Texture? Read() => _device == "back" && isOtherDark ? null : new(2, 1, new Pixel[2]);

        public void Stop() { }
    }

    private sealed class SlowCamera(double first) : IWebcamInput
    {
        public IReadOnlyList<WebcamDevice> Devices { get; } = [new("slow")];

        public bool Start(string device, int width, int height, int picturesPerSecond) => true;

        public Texture? Read() => Game.Current.Clock.RealTime < first ? null : new(2, 1, new Pixel[2]);

        public void Stop() { }
    }

    private void Look() => Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => new Texture(1024, 512, new Pixel[1024 * 512])));
}
