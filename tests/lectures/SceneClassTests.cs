using System.Reflection;

namespace Tovana.Lectures.Tests;

/// <summary>A child waits while the app makes the scene classes of all lectures.</summary>
public sealed class SceneClassTests
{
    [Fact]
    public void ASceneClassMakesNothingBeforeItIsAsked() =>
        Assert.Empty(Common.Script.BaseFramework.Lecture.Scenes.Lectures.All.SelectMany(static known =>
        {
            var fresh = (Lecture)Activator.CreateInstance(known.GetType())!;
            return FieldsOf(known.GetType()).Where(field => field.GetValue(fresh) is { } held && held is not ValueType).Select(field => $"{known.Code}: {field.Name}");
        }));

    private static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        for (var one = type; one is not null; one = one.BaseType)
            foreach (var field in one.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
    }
}
