namespace Tovana.Common.Script.Manager.Look;

/// <summary>What lies over what, above every scene.</summary>
public static class UiOrder
{
    public const int Buttons = 1000, Celebration = 2000, Transition = 3000, Popups = 4000, Alerts = 5000, Lock = 6000, Loading = 7000, Pages = 7200, Settings = 7400, Cover = 8000;
}
