using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>What the scene of every lecture has: a camera that hears taps, and a loader for its sounds.</summary>
public static class SceneBasics
{
    private const float CameraDistance = 1000;
    private const int CoverOrder = 20_000;

    /// <summary>Small fingers miss by so much.</summary>
    private const float Reach = 40;

    public static EventSystem Add()
    {
        var camera = new Node("Camera") { Tag = Camera.MainTag, LocalPosition = new Vector3(0, 0, -CameraDistance) };
        camera.Add<Camera>();
        camera.Add<CameraResolution>();
        camera.Add<ColliderCaster>();
        return new Node("EventSystem").Add<EventSystem>(static touches => (touches.Reach, touches.TapReach) = (Reach, Fingertip.Tremble));
    }

    /// <summary>An area of one colour before everything else, switched off until something has to be hidden.</summary>
    public static Image AddCover(Color color)
    {
        var canvas = UiNodes.Canvas("Cover", order: CoverOrder);
        canvas.SortingLayer = SortingLayers.Foreground;
        var cover = canvas.Panel(color).Fill();
        cover.Node.IsSwitchedOn = false;
        return cover;
    }

    public static MonoLectureResourceLoader AddLoader(Node entry, string code)
    {
        var loader = entry.Add<MonoLectureResourceLoader>();
        loader.monoLoaders.Add(entry.Add<MonoSoundLoader>(sounds => sounds.soundTableAssetReference = SoundUtils.MakeSoundTableAddress(code)));
        return loader;
    }
}
