using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.Common.Plavo.Lecture.Exp;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What comes when a film is over.</summary>
public sealed class FilmEndingTests : PlayedStage
{
    public FilmEndingTests() => SceneBasics.Add();

    [Fact]
    public void AFriendComesInARoundWindowAndGoesWithIt()
    {
        var ending = PlavoExpEnding.Add(new Node("stage"), Cast.Bimo, Colors.Yellow);
        var play = ending.StartAnimation("");
        Step(1.15f);
        Assert.Equal((410, true), (ending.mask.Rect.Size.X, ending.Node.IsActive));
        Assert.Equal(1, ending.skeletonGraphic.Node.LocalScale.X, 0.1f);
        End(play);
        Assert.False(ending.Node.IsActive);
    }

    [Fact]
    public void AFaceIsChosenOnceAndTheOthersGo()
    {
        var faces = PlavoExpEmoticonSelection.Add(new Node("stage"), [.. new[] { "grinning face", "face with tears of joy", "crying face" }.Select(Pictures.Get)]);
        var chosen = new List<int>();
        faces.OnEmoticonSelectEvent += chosen.Add;
        faces.Show();
        Step(1);
        Tap(Middle + new Vector2(270, 0));
        Tap(Middle);
        Step(0.6f);
        Assert.Equal([2], chosen);
        Step(3);
        Assert.False(faces.Node.IsActive);
    }

    /// <summary>The question may go while a finger still holds a face.</summary>
    [Fact]
    public void WhatIsHeldWhenTheTimeIsOverIsNotChosen()
    {
        var faces = PlavoExpEmoticonSelection.Add(new Node("stage"), [Pictures.Get("grinning face")]);
        var isChosen = false;
        faces.OnEmoticonSelectEvent += _ => isChosen = true;
        faces.Show();
        Step(1);
        Game.Input.Press(0, Middle);
        Step(0.1f);
        Game.Input.Move(0, Middle + new Vector2(60, 0));
        Step(0.1f);
        faces.Hide();
        Step(0.1f);
        Assert.False(isChosen);
    }

    /// <summary>Without a camera a friend is in the photo. What is kept has its white frame, and the caption on it.</summary>
    [Fact]
    public void APhotoCanBeTakenAgainAndIsKept()
    {
        var stage = Begin<PlavoExpPhotoStage, Share>(static stage =>
        {
            Backdrops.Park.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Bimo);
            stage.caption = "Well done!";
        });
        var album = Game.Scenes.Find<Share>()!.ImageSaveWorker;
        Step(0.5f);
        Tap(At(stage.shutterButton));
        Step(0.5f);
        Tap(At(stage.retryButton));
        Step(0.2f);
        Tap(At(stage.shutterButton));
        Step(0.5f);
        Tap(At(stage.decideButton));
        Step(3);
        // It is in the album before the child touches anything more.
        Assert.True(album.IsPermissionGranted);
        Assert.True(album.CreateTexture(out var photo));
        // It is the photo alone, without its paper.
        Assert.InRange(photo.Width, 838, 842);
        photo.Dispose();
        Tap(At(stage.confirmButton));
        Assert.True(stage.IsCompleted);

        Vector2 At(Node button) => Middle + button.Position.AsVector2();
    }

    private sealed class Share : ShareData, IImageSaveWorkerShareData
    {
        public ImageSaveWorker ImageSaveWorker { get; set; } = new();
    }
}
