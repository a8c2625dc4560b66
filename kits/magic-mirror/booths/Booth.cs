using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Mirror = Tovana.Modules.LiveCameraManager.LiveCameraManager;

namespace Tovana.Modules.Booths;

/// <summary>Two pictures side by side: at the left somebody who shows something, at the right a mirror in which the child does it, too. No picture leaves the computer.</summary>
public abstract class Booth : Component
{
    protected const int Order = 300;

    /// <summary>From the middle of one picture to that of the other.</summary>
    protected const float Apart = 580;

    private const float Border = 40;

    /// <summary>How much one sees of each.</summary>
    protected static Vector2 View { get; } = new(530, 540);

    private bool _isBlind;

    /// <summary>Who shows what to do.</summary>
    public SkeletonRenderer Model { get; private set; } = null!;

    /// <summary>Where the child sees itself.</summary>
    protected Mirror Mirror { get; private set; } = null!;

    /// <summary>What the mirror shows now.</summary>
    public Texture TakePhoto() => CameraUtils.CaptureArea(Game.Screen.MainCamera!, Mirror.Node, View);

    /// <summary>Puts both pictures there.</summary>
    /// <param name="y">The height of their middles.</param>
    /// <param name="view">What one sees behind those who stand there, as large as the <see cref="View"/>.</param>
    /// <param name="stand">Puts somebody before that, seen from its middle.</param>
    protected void Build(SkeletonData model, float y, Picture view, Func<Node, SkeletonData, SkeletonRenderer> stand)
    {
        Model = stand(Frame(-Apart / 2).Node, model);
        Model.Masking = Masking.Inside;
        Mirror = Frame(Apart / 2);

        Mirror Frame(float x)
        {
            Node.Picture(s_border, new(x, y), order: Order + 1);
            var mirror = Node.Mirror(view, new(x, y), Order + 2);
            mirror.Node.Picture(view, default, View.Y).Masking = Masking.Inside;
            return mirror;
        }
    }

    /// <summary>Looks for the child. False where there is no camera, or none that may see.</summary>
    protected async Task<bool> Look(CameraPermissionChecker permission)
    {
        // Nobody waits twice for a camera that stays dark.
        if (!Mirror.IsPlaying && !_isBlind)
        {
            await Mirror.InitializeAsync(permission);
            await Mirror.Play();
            _isBlind = !Mirror.IsPlaying;
        }
        return Mirror.IsPlaying;
    }

    private static readonly Picture s_border = Picture.Draw("frame", View.X + (2 * Border), View.Y + (2 * Border), static p =>
    {
        var frame = Craft.Box(0, 0, View.X + Border, View.Y + Border, 46);
        p.Lift(frame);
        p.Solid(frame, Color.White, 8);
    });
}
