using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>A story is long for small hands: until the child's first turn, hearts fly from every friend that it touches.</summary>
internal sealed class StoryTouches : Component
{
    private const int Order = 500;

    private ShareData _share = null!;
    private ParticleSystem _hearts = null!;

    protected override void OnCreate()
    {
        _share = Node.Get<ShareData>()!;
        _hearts = Node.Effect(Particles.Hearts, "hearts", order: Order);
        _hearts.Node.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        if (_share.currentStageData is { Interact.CanInteract: true })
            Enabled = false;
        else if (Game.Input.WentDown() && Game.Screen.MainCamera is { } camera)
            Answer(camera.ScreenToWorld(Game.Input.Position)).Forget();
    }

    private async Task Answer(Vector3 finger)
    {
        if (!Node.FindAll<SkeletonRenderer>(Among.Active).Any(friend => friend.Enabled && friend.Bounds.Contains(new(finger.X, finger.Y))))
            return;
        _hearts.PlayOnce(finger);
        SoundManager.Instance.PlaySfx(await Game.Services.Get<SoundStock>().Effect("pop"));
    }
}
