namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What covers the app while something loads.</summary>
public enum LoadingType
{
    NativeContent,
    Indicator,
}
