namespace Tovana.Contents.Exp.E1863;

/// <summary>The tabs of the report, and what the photos show.</summary>
public enum ePopupTap
{
    Apple,
    Persimmon,
    Map,
}
