using Tovana.Common.Script.BaseFramework.Lecture.Addressable;
using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Utils;
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>What lectures have from the app: the pointing hand, sounds that can be held, links.</summary>
public sealed class LectureToolTests : RunningApp
{
    [Theory]
    [InlineData(false), InlineData(true)]
    public void TheHandShowsATapAndHidesAgain(bool isOnCanvas)
    {
        new Node("camera") { LocalPosition = new(0, 0, -1000) }.Add<Camera>();
        var parent = isOnCanvas ? UiNodes.Canvas("canvas").Node : new Node("world");
        var hand = LectureHandGuide.Create(parent).SetSortingOrder(5);
        Step(0.1f);
        HandGuideUtils.Click(hand, new(200, 100, 0));
        Step(0.1f);
        Assert.True(hand.Node.IsActive);
        Step(0.5f);
        // The finger covers the place at which it points, and nothing above it.
        using (var picture = Game.Screen.TakePicture())
            Assert.Equal((true, true), (picture.GetPixel(960 + 200, 540 + 90).R > 0.5f, picture.GetPixel(960 + 200, 540 + 130).R < 0.1f));
        Step(3);
        Assert.False(hand.Node.IsSwitchedOn);
    }

    [Fact]
    public void WhatALectureHoldsStaysHeldAfterAPauseOfTheGame()
    {
        var sound = SoundManager.Instance;
        sound.PlayBGM(new SoundClip("music", new float[441000]));
        sound.PlayNar(new SoundClip("task", new float[441000]));
        var engine = sound.PlaySfxLoop(new SoundClip("engine", new float[4410])).Get<SoundSource>()!;
        sound.PauseBGM();
        sound.PauseSfx();
        Assert.False(engine.IsPlaying);
        GameMainManager.Instance.Pause(true);
        Assert.False(sound.IsPlayingNar);
        GameMainManager.Instance.Pause(false);
        Assert.Equal((false, false, true), (sound.IsPlayingBGM, engine.IsPlaying, sound.IsPlayingNar));
        sound.UnPauseBGM();
        sound.UnPauseSfx();
        Assert.True(sound.IsPlayingBGM && engine.IsPlaying);
    }

    [Fact]
    public void MusicThatWasFadedOutComesBackWithANewVolume()
    {
        var (sound, isOver) = (SoundManager.Instance, false);
        var source = sound.Node.FindAll<SoundSource>().First(static one => one.Role == SoundRole.Music);
        sound.PlayBGM(new SoundClip("music", new float[441000]));
        sound.StopBGM(1, () => isOver = true);
        Step(1.1f);
        Assert.Equal((0f, true), (source.Volume, isOver));
        sound.SetLocalVolumeBGM(sound.LocalVolumeBGM);
        Assert.Equal((1f, true), (source.Volume, sound.IsPlayingBGM));
    }

    [Fact]
    public void APageOfTheHostQuietsTheAppAndMayBringAnotherChild()
    {
        var (sound, cover) = (SoundManager.Instance, new NativeLoadingPopup());
        sound.MasterVolumeNar = 0.7f;
        cover.NativeLoadingHide();
        cover.NativeLoadingShow();
        cover.NativeLoadingShow();
        Assert.Equal((0f, 0f, 0f), (sound.MasterVolumeBGM, sound.MasterVolumeSfx, sound.MasterVolumeNar));
        Assert.True(Result(LoginSequence.StartSequence()));
        cover.NativeLoadingHide();
        Assert.Equal((1f, 1f, 0.7f), (sound.MasterVolumeBGM, sound.MasterVolumeSfx, sound.MasterVolumeNar));
        Assert.True(GameDataManager.Instance.EqualUserInfo(Json.Copy(GameDataManager.Instance.UserInfo)));
    }

    [Fact]
    public void APictureGoesIntoTheAlbumOnlyWhenThatIsAllowed()
    {
        var worker = new ImageSaveWorker();
        using var drawn = new Texture(2, 1, [new Pixel(255, 0, 0), new Pixel(255, 0, 0)]);
        Assert.False(worker.CreateTexture(out _));
        worker.SetBytesWithTexture2D(drawn);
        Assert.False(Result(worker.SaveImageToPhotoApp()));
        Assert.True(Result(worker.CheckPermission()));
        Assert.True(Result(worker.SaveImageToPhotoApp()));
        Assert.True(worker.CreateTexture(out var kept));
        Assert.Equal((2, true), (kept.Width, kept.GetPixel(0, 0).R > 0.9f));
        kept.Dispose();
        Assert.Single(Game.Files.List("photos"));
        worker.SetBytes([1, 2, 3]);
        Assert.False(worker.CreateTexture(out _));
    }

    [Fact]
    public void WhatAChildKeptInALectureIsFoundAgainAndDamageHurtsNobody()
    {
        Assert.Null(SaveUtils.LoadFromLecture<string[]>());
        SaveUtils.SaveInLecture<string[]>(["red", "blue"]);
        Assert.Equal(["red", "blue"], SaveUtils.LoadFromLecture<string[]>()!);
        var file = $"{GameDataManager.Instance.GetKidId}/MT101/MT101.json";
        Game.Files.Write(file, "[\"red\"");
        Assert.Null(SaveUtils.LoadFromLecture<string[]>());
        SaveUtils.SaveInLecture<string[]>(["green"]);
        Assert.Equal(["green"], SaveUtils.LoadFromLecture<string[]>()!);
        // Others may see it, but only this lecture writes it.
        Assert.Equal(["green"], SaveUtils.LoadFromLecture<string[]>("MT101")!);
        Assert.Null(SaveUtils.LoadFromLecture<string[]>("MT102"));
        var other = $"{GameDataManager.Instance.GetKidId}/MT102/MT102.json";
        Game.Files.Write(other, "{}");
        Assert.Null(SaveUtils.LoadFromLecture<string[]>("MT102"));
        Assert.Equal((false, true), (Game.Files.Exists(other), Game.Files.Exists($"{other}.damaged")));
        // A file with a name of its own lies beside the usual one.
        Assert.Equal(0, SaveUtils.LoadFromLecture<int>("MT101", "MT101_Data.json"));
        SaveUtils.SaveInLecture(2, "MT101_Data.json");
        Assert.Equal("2", Game.Files.ReadText($"{GameDataManager.Instance.GetKidId}/MT101/MT101_Data.json"));
        Assert.Equal(2, SaveUtils.LoadFromLecture<int>("MT101", "MT101_Data.json"));
        Assert.Equal(["green"], SaveUtils.LoadFromLecture<string[]>()!);
    }

    [Fact]
    public void EveryLectureHasAThumbnail()
    {
        var loader = new ThumbnailLoader("MN401", "TT401");
        End(loader.Load(""));
        Assert.Equal([true, false], new[] { "MN401", "TT401" }.Select(static code => ThumbnailLoader.GetThumbnail(code) is not null));
        // It shows the lecture itself, and not just a thing.
        Assert.Equal(LecturePictures.Width, ThumbnailLoader.GetThumbnail("MN401")!.Size.X);
        loader.Unload();
        Assert.Null(ThumbnailLoader.GetThumbnail("MN401"));
    }

    private T Result<T>(Task<T> task)
    {
        End(task);
        return task.Result;
    }
}
