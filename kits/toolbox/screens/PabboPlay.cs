namespace Tovana.Modules.Pabbo.Screens;

/// <summary>Ten slots, one for each finger that may rest on the screen.</summary>
public static class PabboPlay
{
    public const int Slots = 10;

    /// <summary>What the finger with this number does; null for a number that no finger has.</summary>
    public static PabboFocus? GetFocus(int index)
    {
        if (index is < 0 or >= Slots)
            return null;
        var (input, view) = (Game.Current.Input, Game.Current.Screen.MainCamera!);
        foreach (var touch in input.Touches)
            if (touch.Finger == index)
                return new(index, touch.Phase != TouchPhase.Ended, view.ScreenToWorld(touch.Position).AsVector2());
        return index == 0 ? new(0, input.IsDown(), view.ScreenToWorld(input.Position).AsVector2()) : new(index, false, default);
    }
}
