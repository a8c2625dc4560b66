/*
 * Gives the subject names that OverAllList.GetSubjectGroups matches exactly, and lists them in the
 * catalogue's order.
 */
namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The subjects of the catalogue.</summary>
public static class OverAllViewCategoryType
{
    public const string Math = "Math", Logic = "Logic", Coding = "Coding", Lab = "Lab", Social = "Social";

    public static IReadOnlyList<string> values { get; } = [Math, Logic, Coding, Lab, Social];
}
