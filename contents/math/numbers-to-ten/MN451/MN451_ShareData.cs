using Tovana.Common.Script.Manager.API;

namespace Tovana.Contents.Math.MN451;

/// <summary>The digits of this play, and the picture for which most fruits were used.</summary>
public sealed class MN451_ShareData : ShareData
{
    public int[] stageNumber { get; private set; } = [];

    /// <summary>With how many fruits the last number was painted.</summary>
    public int LastFruits { get; private set; }

    private byte[] _best = [];
    private int _fruits;

    public override void Initialize()
    {
        base.Initialize();
        stageNumber = Game.Random.Shuffle(Enumerable.Range(0, 10));
    }

    /// <summary>Keeps what the camera sees, if nothing was painted with more fruits before.</summary>
    public void Keep(int fruits)
    {
        LastFruits = fruits;
        if (fruits < _fruits)
            return;
        using var picture = CameraUtils.CaptureScreen(Game.Screen.MainCamera!);
        (_fruits, _best) = (fruits, picture.ToJpeg());
    }

    /// <summary>Puts the best picture among the works of the child.</summary>
    public Task Hand() => _best.Length == 0 ? Task.CompletedTask : APIManager.Instance.PostCourseWork(_best);
}
