namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>A table as it was taken from a spreadsheet. <see cref="LectureResourceDataTable"/> has taken the place of them all.</summary>
public abstract class ExcelData_Base<TRow>
{
    public Sheet sheets { get; set; } = new();

    public sealed class Sheet
    {
        public string name { get; set; } = "";
        public List<TRow> list { get; set; } = [];
    }
}
