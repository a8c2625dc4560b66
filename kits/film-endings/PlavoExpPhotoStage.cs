using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>The child takes a photo of itself, as often as it likes, and keeps the best one. Without a camera a friend is in the picture.</summary>
public sealed class PlavoExpPhotoStage : CustomShareDataStage<IImageSaveWorkerShareData>
{
    private const float FlashSeconds = 0.2f, TiltSeconds = 0.5f, Tilt = -4, WriteSeconds = 1, LookSeconds = 0.5f, GreetingSeconds = 1;

    /// <summary>The frame with the mirror, and who stands there without a camera.</summary>
    public Node photoFrame = null!, noCamImage = null!;

    /// <summary>The size of what the mirror shows.</summary>
    public Vector2 captureArea;
    public LiveCameraManager.LiveCameraManager deviceCamera = null!;

    /// <summary>The photo, once it is taken, and what is written below it at the end.</summary>
    public SpriteRenderer photoImage = null!;
    public TextRenderer photoFrameText = null!;
    public string caption = "";

    public SpriteRenderer flashImage = null!;
    public ParticleSystem clearParticle = null!;

    /// <summary>What the child presses: to take a photo; to take another one, or to keep it; to go on.</summary>
    public Node shutterButton = null!, retryButton = null!, decideButton = null!, confirmButton = null!;

    /// <summary>What the child has made in an earlier stage, and where in the frame it stands: it comes into the photo.</summary>
    public (Node Thing, Vector2 At, float Size)? work;

    /// <summary>What is in the photo only with the child, and not with the friend.</summary>
    public Node? besideChild;

    /// <summary>Lies beside the shutter, where there are two cameras.</summary>
    public Node otherCamera = null!;

    /// <summary>So long one only hears the music before anybody speaks.</summary>
    public float musicSeconds;

    /// <summary>Said before there is anything to press, if at all.</summary>
    public string greetingSoundKey = "";

    /// <summary>Said before the first photo, before each further one, and when one is kept.</summary>
    public string countDownNarrationKey = "", retryTakePhotoNarrationSoundKey = "", clearSoundKey = "";

    /// <summary>Whether the last of these is heard at once, and not after the party.</summary>
    public bool speaksAtOnce;

    /// <summary>Whether it is heard while the caption is written, and all are glad after it.</summary>
    public bool speaksWithCaption;

    /// <summary>Whether the button that leads on comes only after that line.</summary>
    public bool isHeardOut;

    /// <summary>Said behind it then, if at all.</summary>
    public string thanksSoundKey = "";

    /// <summary>So long after the click of the shutter the photo is taken: there is time to smile.</summary>
    public float smileSeconds;

    /// <summary>Said when the child goes on; without it the stage just ends.</summary>
    public string leaveSoundKey = "";

    /// <summary>So long one celebrates the finished photo before anybody speaks of it.</summary>
    public float partySeconds = 1;

    /// <summary>So long one only looks at the finished photo before the button comes that leads on.</summary>
    public float admireSeconds;

    private Texture? _photo;

    private Node[] Buttons => [shutterButton, retryButton, decideButton, confirmButton];

    protected override async Task Run()
    {
        await deviceCamera.InitializeAsync(new CameraPermissionChecker());
        await deviceCamera.Play();
        noCamImage.IsSwitchedOn = !deviceCamera.IsPlaying;
        if (besideChild is not null)
            besideChild.IsSwitchedOn = deviceCamera.IsPlaying;
        await Pause(musicSeconds);
        if (greetingSoundKey.Length > 0)
        {
            await Say(greetingSoundKey);
            await Pause(GreetingSeconds);
        }
        await TakePhoto(countDownNarrationKey);
        while (await Offer(Mission_SoundKey.KeepPhoto, decideButton, retryButton) == retryButton)
            await TakePhoto(retryTakePhotoNarrationSoundKey);
        await Keep();
        await Offer(Mission_SoundKey.LeavePhoto, confirmButton);
        AllDone();
        await Say(leaveSoundKey);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        Show();
        photoFrameText.Text = "";
    }

    protected override void OnEnable()
    {
        if (work is not var (thing, at, size))
            return;
        thing.SetParent(photoFrame);
        (thing.LocalPosition, thing.LocalScale, thing.IsSwitchedOn) = (new(at, 0), new(size, size, 1), true);
        var group = thing.GetOrAdd<SortingGroup>();
        (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, PhotoBooth.WorkOrder);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _photo?.Dispose();
    }

    private async Task TakePhoto(string line)
    {
        photoImage.Sprite = null;
        // The line names it.
        Show(shutterButton);
        if (line.Length > 0)
            SoundLoader.PlayFromKey(line);
        // A further one is asked for in fewer words.
        await Offer(countDownNarrationKey, shutterButton);
        await Pause(smileSeconds);
        await Wait.NextFrame(Visit);
        await noCamImage.NobodyBlinks(Visit);
        _photo?.Dispose();
        _photo = CameraUtils.CaptureArea(Game.Screen.MainCamera!, photoFrame, captureArea);
        photoImage.Sprite = new Sprite(_photo) { PixelsPerUnit = _photo.Height / captureArea.Y };
        await flashImage.FadeTo(0, FlashSeconds).From(1).Finished(Visit);
        SoundLoader.PlayFromKeyIfNonePlaying(Mission_SoundKey.KeepPhoto);
    }

    private async Task Keep()
    {
        deviceCamera.Stop();
        KeepPhoto().Forget();
        if (speaksAtOnce)
            SoundLoader.PlayFromKey(clearSoundKey);
        await Pause(LookSeconds);
        await photoFrame.TurnLocalTo(Tilt, TiltSeconds).Finished(Visit);
        if (caption.Length > 0)
            await Task.WhenAll(photoFrameText.TypeTo(caption, WriteSeconds).Finished(Visit), speaksWithCaption ? Say(clearSoundKey) : Task.CompletedTask);
        clearParticle.PlayOnce();
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.mn401_02_stageclear);
        await Pause(partySeconds);
        if (isHeardOut)
        {
            await Say(clearSoundKey);
            await Say(thanksSoundKey);
        }
        else if (!speaksAtOnce && !speaksWithCaption)
            SoundLoader.PlayFromKey(clearSoundKey);
        await Pause(admireSeconds);
    }

    /// <summary>It is in the album at once, whatever the child does next.</summary>
    private async Task KeepPhoto()
    {
        customShareData.ImageSaveWorker.SetBytesWithTexture2D(_photo!);
        if (await customShareData.ImageSaveWorker.CheckPermission())
            await customShareData.ImageSaveWorker.SaveImageToPhotoApp();
    }

    /// <summary>The child presses one of these, and they go.</summary>
    /// <param name="task">The key of what a child hears who waits.</param>
    private async Task<Node> Offer(string task, params Node[] buttons)
    {
        Show(buttons);
        var pressed = await Choose(buttons, task);
        SoundLoader.PlaySfxFromKey(pressed == shutterButton ? Mission_SoundKey.c0363_08_shutter : Mission_SoundKey.c0262_01_waterpop);
        Show();
        return pressed;
    }

    private void Show(params Node[] buttons)
    {
        foreach (var button in Buttons)
            if (!buttons.Contains(button))
                button.IsSwitchedOn = false;
            else if (!button.IsSwitchedOn)
                Exp_TweenAni.ObjectShowTween(button);
        otherCamera.IsSwitchedOn = buttons.Contains(shutterButton);
    }
}
