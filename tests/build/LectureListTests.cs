using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Tovana.Build.LectureList;

namespace Tovana.Build.Tests;

/// <summary>The list of lectures that a program is built with.</summary>
public sealed class LectureListTests
{
    private const string Base = "Tovana.Common.Script.BaseFramework.Lecture.Scenes";

    [Fact]
    public void AProgramKnowsWhatItCanPlayByItsCode()
    {
        var app = Compile("Tovana.App", $"namespace {Base}; public abstract class Lecture {{ }}");
        var family = Compile("Tovana.Contents.counting", $$"""
            using {{Base}};
            namespace Tovana.Contents.Math.MN402 { public class MN402Scene : Lecture { } }
            namespace Tovana.Contents.Math.MN401 { public sealed class MN401Scene : MN402.MN402Scene { } public static class StreetScene { } }
            namespace Tovana.Contents.Math { public abstract class TownScene : Lecture { } }
            """, app);
        CSharpGeneratorDriver.Create(new LectureListGenerator()).RunGeneratorsAndUpdateCompilation(Compile("Tovana", "", app, family), out var program, out _);
        Assert.Empty(program.GetDiagnostics().Where(static fault => fault.Severity == DiagnosticSeverity.Error));
        var list = program.SyntaxTrees.Last().ToString();
        Assert.Equal(["MN401Scene", "MN402Scene"], list.Split('\n').Where(static line => line.Contains("new ")).Select(static line => line.Trim().Split('.')[^1].TrimEnd('(', ')', ',')));
    }

    private static CSharpCompilation Compile(string name, string code, params Compilation[] others)
    {
        var system = Path.GetDirectoryName(typeof(object).Assembly.Location)!;
        MetadataReference[] references =
        [
            .. new[] { "System.Private.CoreLib.dll", "System.Runtime.dll", "System.Collections.dll" }.Select(file => MetadataReference.CreateFromFile(Path.Combine(system, file))),
            .. others.Select(static other => other.ToMetadataReference()),
        ];
        return CSharpCompilation.Create(name, [CSharpSyntaxTree.ParseText(code)], references, new(OutputKind.DynamicallyLinkedLibrary));
    }
}
