namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Lets fingers tremble more on screens with finer dots before a press becomes a drag.</summary>
public sealed class DragThresholdController : Component
{
    private const float StandardDotsPerInch = 160;

    private EventSystem _eventSystem = null!;
    private int _defaultThresholdValue;

    public void SetDragThreshold(int pixels) =>
        _eventSystem.DragThreshold = Math.Max(pixels, (int)(pixels * Game.Screen.DotsPerInch / StandardDotsPerInch));

    public void RestoreFromDefault() => SetDragThreshold(_defaultThresholdValue);

    protected override void OnCreate()
    {
        _eventSystem = Node.Get<EventSystem>()!;
        _defaultThresholdValue = _eventSystem.DragThreshold;
    }

    protected override void OnStart() => RestoreFromDefault();
}
